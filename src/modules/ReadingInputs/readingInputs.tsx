/*
 * Sets up the shared number field for temperature, oxygen saturation and heart rate, each with its
 * unit, step and limits. The caller's props are spread first, so these settings win over whatever
 * the caller passes under the same names.
 */
import { i18n } from '@/i18n/i18n';
import { useTranslation } from 'react-i18next';
import { NumberInput, type ReadingInputProps } from '@/ui/fields/NumberInput';

export const MIN_SATURATION = 0;
export const MAX_SATURATION = 100;
export const MIN_BEATS = 0;
export const MAX_BEATS = 200;
/** The steps end earlier. */
export const MAX_TEMPERATURE = 46;

/**
 * Goes in tenths of a degree, which the placeholder shows as well.
 */
export const TemperatureInput = (reading: ReadingInputProps) => (
  <NumberInput
    {...reading}
    unit="°C"
    increment="0.1"
    min={25}
    max={45}
    placeholder="––.–"
    accessibilityLabel={i18n.t('wellbeing_report.vital_signs.body_temperature_observation')}
  />
);

export const OxygenSatsInput = (reading: ReadingInputProps) => (
  <NumberInput
    {...reading}
    unit={i18n.t('wellbeing_report.units.saturation')}
    increment="1"
    min={MIN_SATURATION}
    max={MAX_SATURATION}
    placeholder="––"
    accessibilityLabel={i18n.t('spoken.blood_oxygen')}
  />
);

/**
 * The hook renders this input again when the language changes; the two above look up their texts
 * whenever their parent renders them.
 */
export function HeartRateInput(reading: ReadingInputProps) {
  const { t } = useTranslation();
  return (
    <NumberInput
      {...reading}
      unit={t('wellbeing_report.heart_rate.unit')}
      increment="1"
      min={MIN_BEATS}
      max={MAX_BEATS}
      placeholder="––"
      accessibilityLabel={t('wellbeing_report.vital_signs.heart_rate_observation')}
    />
  );
}
