import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n } from '@/i18n/i18n';
import { getTime, isDateToday, readableDateStringWithTime } from '@/i18n/times/agencyTimes';

const units: Partial<Record<string, 'global.day' | 'global.hour' | 'global.minute'>> = {
  d: 'global.day',
  h: 'global.hour',
  m: 'global.minute',
  min: 'global.minute',
};

/** Of several, German needs the plural; the texts of the other languages add its "s" themselves. */
const nameOf = (unit: string, count: number) => {
  const key = units[unit];
  return key ? i18n.t(key, { count }) : unit;
};

const form = (count: number) => (count === 1 ? 'one' : 'other');

/** "At least 8 hours between doses." */
export function describeMinimumInterval({ timing }: Pick<MedicationTaskInstance, 'timing'>): string {
  if (!timing?.repeat?.period) return '';
  const { period: count, period_unit: unit } = timing.repeat;
  return i18n.t(`medication_medication_details.minimum_dose_interval_content_${form(count)}`, {
    count,
    unit: nameOf(unit, count),
  });
}

/** "No more than 4 doses every 24 hours." */
export function describeMaximumDose({
  max_dose_per_period: maximum,
}: Pick<MedicationTaskInstance, 'max_dose_per_period'>): string {
  const quantity = maximum?.numerator?.value;
  const { value: count, unit = '' } = maximum?.denominator ?? {};
  // Half a rule would be a wrong one.
  if (maximum?.text || quantity == null || count == null) return maximum?.text ?? '';
  return i18n.t(
    `medication.medication_details.maximum_dose_${form(quantity)}_per_period_content_${form(count)}`,
    { quantity, count, unit: nameOf(unit, count) },
  );
}

/** "Next dose: not before 13:30". */
export function describeNextDose(millis: number): string {
  const time = new Date(millis).toISOString();
  return i18n.t('medication.medication_details.next_dose', {
    time: isDateToday(time) ? getTime(time) : readableDateStringWithTime(time),
  });
}
