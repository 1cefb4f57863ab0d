/*
 * Asks for a blood pressure and a note and records them. The input step keeps both pressures as
 * text in the flow's values, and they become numbers only on submission.
 */
import { useTranslation } from 'react-i18next';
import { BloodPressureInput } from '@/modules/ReadingInputs/BloodPressureInput';
import { type FlowInputProps, TemplatedFlow } from '@/modules/TemplatedFlow/TemplatedFlow';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import type { SectionFormProps } from '../recordingForm';

interface Values {
  systolic?: string;
  diastolic?: string;
  note?: string;
}

const InputStep = ({ values, setFieldValue }: FlowInputProps<Values>) => (
  <ReadingSpace>
    <BloodPressureInput
      systolic={values.systolic}
      diastolic={values.diastolic}
      onChange={([systolic, diastolic]) => {
        // The input reports both values together, so both are written on each change and neither
        // is left over from an earlier entry.
        setFieldValue('systolic', systolic);
        setFieldValue('diastolic', diastolic);
      }}
    />
  </ReadingSpace>
);

/**
 * Validation demands only the systolic value. A missing diastolic one is passed on as undefined,
 * because `Number(undefined)` would be NaN; "120" and "80" become 120 and 80.
 */
export function BloodPressureForm({ record }: SectionFormProps<'blood_pressure_observation'>) {
  const { t } = useTranslation();
  return (
    <TemplatedFlow<Values>
      inputTitle={t('wellbeing_report.vital_signs.blood_pressure_observation_title')}
      inputDescription={t('wellbeing_report.vital_signs.blood_pressure_observation_description')}
      InputComponent={InputStep}
      validate={({ systolic }) => (systolic === undefined ? { systolic: 'required' } : undefined)}
      handleSubmit={({ systolic, diastolic, note }) =>
        record({
          systolic_blood_pressure_mmhg: Number(systolic),
          diastolic_blood_pressure_mmhg: diastolic === undefined ? undefined : Number(diastolic),
          note,
        })
      }
    />
  );
}
