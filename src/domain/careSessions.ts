import { TimeSlot } from './tasks';

/** A part of the day as an agency sets it. Times are "HH:mm"; an end before the start lies on the next day. */
export interface CareSession {
  time_slot: TimeSlot;
  start: string;
  end: string;
}

export const defaultSessions: readonly CareSession[] = [
  { time_slot: TimeSlot.MORNING, start: '06:00', end: '11:00' },
  { time_slot: TimeSlot.LUNCH, start: '11:00', end: '14:00' },
  { time_slot: TimeSlot.AFTERNOON, start: '14:00', end: '17:00' },
  { time_slot: TimeSlot.EVENING, start: '17:00', end: '21:00' },
  { time_slot: TimeSlot.NIGHT, start: '21:00', end: '06:00' },
];

const timeOfDay = /^([01]\d|2[0-3]):[0-5]\d$/;

const isCareSession = (session: Partial<CareSession> | null): session is CareSession =>
  !!session &&
  Object.hasOwn(TimeSlot, session.time_slot ?? '') &&
  timeOfDay.test(session.start ?? '') &&
  timeOfDay.test(session.end ?? '');

/** Nothing when the service's answer is not a list of sessions. */
export function parseSessions(answer: unknown): CareSession[] | undefined {
  const sessions = (answer as { sessions?: unknown } | null)?.sessions;
  return Array.isArray(sessions) && sessions.length && sessions.every(isCareSession) ? sessions : undefined;
}

/** The session in which a visit begins by its client's clock. */
export function visitToTimeSlot(visit: { start_at: string }, sessions: readonly CareSession[]): TimeSlot {
  const time = visit.start_at.slice(11, 16);
  const session = sessions.find(({ start, end }) =>
    start < end ? start <= time && time < end : start <= time || time < end,
  );
  return session?.time_slot ?? TimeSlot.ANYTIME;
}

const order = Object.keys(TimeSlot);

/** Through the day; unknown names come first. */
export const sortSessions = <Session extends string>(sessions: readonly Session[]): Session[] =>
  [...sessions].sort((one, other) => order.indexOf(one) - order.indexOf(other));
