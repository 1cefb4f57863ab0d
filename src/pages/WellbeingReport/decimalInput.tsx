import { NumberInput, type ReadingInputProps } from '@/ui/fields/NumberInput';

/** For a reading with one decimal, from 0 to 100. */
export const decimalInput = (names: { unit?: string; accessibilityLabel: string }) =>
  function DecimalInput(reading: ReadingInputProps) {
    return <NumberInput {...reading} {...names} increment="0.1" min={0} max={100} placeholder="––.–" />;
  };
