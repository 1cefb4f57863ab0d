import { msPerMinute } from '@/utils/timeUnits';

const correctionTimeInMs = 60 * msPerMinute;

/**
 * Whether what is entered now corrects a record of that time. Later it is about another moment of the visit, and stands
 * beside the earlier record.
 */
export const mayBeCorrected = (recordedAt: string, now: number | string = Date.now()): boolean =>
  new Date(now).getTime() - Date.parse(recordedAt) < correctionTimeInMs;
