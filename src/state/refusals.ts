import { msPerDay } from '@/utils/timeUnits';

/** That a service refused what was recorded. It may have been mistaken, so the record is kept and offered again. */
export interface Refusal {
  /** ISO 8601: the last refusal that counted. */
  refusedAt: string;
  /** On how many days it was refused; one when absent. */
  daysRefused?: number;
}

const daysOffered = 7;

export const refusedNow = (): Refusal => ({ refusedAt: new Date().toISOString() });

/** The refusal after a further one. The days are counted: a clock that jumps ahead brings none of them about. */
export function refusedAgain<Refused extends Refusal>(refused: Refused): Refused {
  const { refusedAt, daysRefused = 1 } = refused;
  const passed = Date.now() - Date.parse(refusedAt);
  if (passed >= 0 && passed < msPerDay) return refused;
  const isAnotherDay = passed >= msPerDay;
  return { ...refused, ...refusedNow(), daysRefused: daysRefused + Number(isAnotherDay) };
}

/** Refused anew a week after the first time: nobody mends the service for this record any more. */
export const isGivenUp = ({ daysRefused = 1 }: Refusal) => daysRefused > daysOffered;
