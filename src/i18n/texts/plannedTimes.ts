import { isAsNeeded, MedicationTimingType } from '@/domain/medication';
import { getMedicationTimeSlotWithSplitNight, type SplitNightSlot } from '@/domain/medicationTimeSlots';
import type { TaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance, type TimeSlot } from '@/domain/tasks';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { formatTimeForNotices, getTime, isDateToday } from '@/i18n/times/agencyTimes';

const slotTexts = {
  NIGHT_AFTERMIDNIGHT: 'tasks.sessions.night_after_midnight',
  ANYTIME: 'tasks.sessions.anytime',
  MORNING: 'tasks.sessions.morning',
  LUNCH: 'tasks.sessions.lunch',
  AFTERNOON: 'tasks.sessions.afternoon',
  EVENING: 'tasks.sessions.evening',
  NIGHT: 'tasks.sessions.night',
  NIGHT_BEFOREMIDNIGHT: 'tasks.sessions.night_before_midnight',
} satisfies Record<SplitNightSlot | TimeSlot, TranslationKey>;
export const titleOfSlot = (slot: SplitNightSlot | TimeSlot): TranslationKey => slotTexts[slot];

/** "Evening", "18:00": for where the day is known. */
export function timeOfDay(task: TaskInstance): string {
  if (!isMedicationTaskInstance(task)) return i18n.t(titleOfSlot(task.time_slot));
  if (isAsNeeded(task)) return '';
  return task.timing_type === MedicationTimingType.EXACT_TIME
    ? getTime(task.timestamp)
    : i18n.t(titleOfSlot(getMedicationTimeSlotWithSplitNight(task)));
}

/** "Today, Evening", "Yesterday, 18:00". */
export const plannedDayAndTimeOf = (task: TaskInstance): string =>
  `${formatTimeForNotices(task.timestamp, 'dd MMMM yyyy')}, ${timeOfDay(task)}`;

/**
 * "Evening", "18:00", "Yesterday, Morning": the same task or medicine may be on a list several times, and a long visit has
 * those of two days. As-needed medicines are planned for no time.
 */
export function plannedTimeOf(task?: TaskInstance): string {
  const time = task && timeOfDay(task);
  return !time || isDateToday(task.timestamp) ? (time ?? '') : plannedDayAndTimeOf(task);
}
