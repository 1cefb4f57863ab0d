/*
 * Names a plan after its time slot, with a number where the day has several plans in that slot.
 */
import { type CareSession, visitToTimeSlot } from '@/domain/careSessions';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { timeSlotToText } from '@/i18n/texts/timeSlotTexts';

/** "Morning plan", or "Morning plan 2" where the session has several. */
export function nameOfPlan(
  plan: ScheduledVisit,
  plansOfDay: readonly ScheduledVisit[],
  sessions: readonly CareSession[],
): string {
  const slot = visitToTimeSlot(plan, sessions);
  const inSession = plansOfDay.filter((other) => visitToTimeSlot(other, sessions) === slot);
  // Counted from 1 in the order of `plansOfDay`, so each caller must pass the same order to get
  // the same number.
  const number = inSession.findIndex(({ id }) => id === plan.id) + 1;
  return `${timeSlotToText(slot)} plan${inSession.length > 1 ? ` ${number}` : ''}`;
}
