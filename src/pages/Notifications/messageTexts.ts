/*
 * Chooses the title and the line of changed days, for the row in the list and the full page alike.
 */
import { i18n } from '@/i18n/i18n';
import { readISO } from '@/i18n/times/dates';
import { formatInterval } from '@/i18n/times/formatInterval';
import type { Communication } from '@/services/records/communications';

/**
 * Each of these needs a text under its name with _title added.
 */
const titled = ['rota', 'client', 'visit_cover', 'hr', 'company', 'compliment', 'traffic', 'other'] as const;

export function getTitle({ type }: Communication): string {
  // Any other type falls back to notifications.default_title instead of asking for a key that may
  // not exist.
  return i18n.t(`notifications.${titled.find((known) => known === type) ?? 'default'}_title`);
}

/** The days whose visits have changed, of a message about that. */
export function getChangedDays(message: Communication, timezone: string): string | undefined {
  const { type, update_from, update_until } = message;
  if (type !== 'rota' || !update_from || !readISO(update_from)) return undefined;
  // An end that cannot be read counts as none, so the text still names the first day.
  const until = readISO(update_until) ? update_until : undefined;
  return i18n.t('notifications.rota_message_desc', { date: formatInterval(update_from, until, timezone) });
}
