import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import type { EventFields, ObservationType } from '@/domain/recordedEvents';
import type { TranslationKey } from '@/i18n/i18n';
import { type FlowInputProps, TemplatedFlow } from '@/modules/TemplatedFlow/TemplatedFlow';
import type { ReadingInputProps } from '@/ui/fields/NumberInput';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import type { SectionFormProps } from './recordingForm';

interface Values {
  reading?: string;
  note?: string;
}

interface NumberForm<Type extends ObservationType> {
  title: TranslationKey;
  description: TranslationKey;
  Input: ComponentType<ReadingInputProps>;
  /** What is typed may lie beyond the steps, but not beyond this. */
  range?: { min: number; max: number };
  mustBePositive?: boolean;
  /** Without the note, which every such record has. */
  toFields(reading: number): EventFields[Type];
}

/** A form that asks for one number, then for a note. */
export function numberForm<Type extends ObservationType>({
  title,
  description,
  Input,
  range,
  mustBePositive = false,
  toFields,
}: NumberForm<Type>) {
  const InputStep = ({ values, setFieldValue, errors }: FlowInputProps<Values>) => (
    <ReadingSpace>
      <Input
        value={values.reading}
        onChange={(reading) => setFieldValue('reading', reading)}
        error={errors.reading}
      />
    </ReadingSpace>
  );

  return function ReadingForm({ record }: SectionFormProps<Type>) {
    const { t } = useTranslation();
    const findError = ({ reading }: Values) => {
      if (reading === undefined) return 'required';
      const value = Number(reading);
      if (range && (value < range.min || value > range.max))
        return t('wellbeing_report.validation_range', range);
      // The keypads of some phones have a minus beside the digits.
      if (value < 0) return t('wellbeing_report.unreadable_number');
      // The button says enough.
      return mustBePositive && value === 0 ? ' ' : undefined;
    };
    return (
      <TemplatedFlow<Values>
        inputTitle={t(title)}
        inputDescription={t(description)}
        InputComponent={InputStep}
        validate={(values) => {
          const reading = findError(values);
          return reading === undefined ? undefined : { reading };
        }}
        handleSubmit={({ reading, note }) =>
          record({ ...toFields(Number(reading)), ...(note !== undefined && { note }) })
        }
      />
    );
  };
}
