import { Settings } from 'luxon';
import { msPerMinute } from './timeUnits';

/** A date whose UTC fields are those of the app's clock. Faster than a `DateTime`, and never raises. */
export const clockFields = (time: string | number): Date => {
  const millis = typeof time === 'number' ? time : Date.parse(time);
  return new Date(millis + Settings.defaultZone.offset(millis) * msPerMinute);
};
