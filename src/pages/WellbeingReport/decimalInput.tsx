/*
 * Makes a number input with a fixed label and unit, whose keys are translated when it renders.
 * Each call returns a new component type, so call it once for a module and not during render, or
 * the field would be remounted.
 */
import { useTranslation } from 'react-i18next';
import type { TranslationKey } from '@/i18n/i18n';
import { NumberInput, type ReadingInputProps } from '@/ui/fields/NumberInput';

interface Names {
  name: TranslationKey;
  unit?: TranslationKey;
}

/** For a reading with one decimal, from 0 to 100. */
export const decimalInput = ({ name, unit }: Names) =>
  function DecimalInput(reading: ReadingInputProps) {
    const { t } = useTranslation();
    return (
      <NumberInput
        {...reading}
        accessibilityLabel={t(name)}
        unit={unit && t(unit)}
        increment="0.1"
        min={0}
        max={100}
        placeholder="––.–"
      />
    );
  };
