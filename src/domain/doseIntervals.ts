import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { MedicationScheduleType } from './medication';
import type { MedicationTaskInstance } from './taskInstances';

/** As the services write them. */
const msPerUnit: Partial<Record<string, number>> = {
  s: 1000,
  min: msPerMinute,
  m: msPerMinute,
  h: 60 * msPerMinute,
  d: msPerDay,
  wk: 7 * msPerDay,
  mo: 31 * msPerDay,
};

const longestInMs = 100 * msPerDay;

export const toMs = (count = 0, unit = '') => count * (msPerUnit[unit] ?? 0) || 0;

const daysBetween: Partial<Record<string, number>> = { WEEKLY: 7, MONTHLY: 28 };

/** How far planned doses lie apart, where that is days: of alternate days, of a week. */
export function getPlannedInterval({ type, rrule }: MedicationTaskInstance): number {
  const [, frequency = ''] = /FREQ=(\w+)/.exec(rrule ?? '') ?? [];
  const [, every = '1'] = /INTERVAL=(\d+)/.exec(rrule ?? '') ?? [];
  const days = (daysBetween[frequency] ?? 1) * Number(every);
  return type === MedicationScheduleType.PRN || days < 2 ? 0 : days * msPerDay;
}

/** What has to lie between two doses, as the prescription puts it. */
export const getStatedInterval = ({ timing }: MedicationTaskInstance) =>
  toMs(timing?.repeat?.period, timing?.repeat?.period_unit);

/** How long a dose counts for the next one: a day, or longer where the prescription says so. */
export function getLookBack(medicine: MedicationTaskInstance): number {
  const { max_dose_per_period } = medicine;
  const planned = getPlannedInterval(medicine);
  const interval = getStatedInterval(medicine);
  const period = toMs(max_dose_per_period?.denominator?.value, max_dose_per_period?.denominator?.unit);
  return Math.min(Math.max(msPerDay, interval, period, planned && planned + msPerDay), longestInMs);
}
