/*
 * Turns a time slot into its translated name, looked up by the slot in lower case.
 */
import { useTranslation } from 'react-i18next';
import type { TimeSlot } from '@/domain/tasks';

export function useSessionName(session: TimeSlot): string {
  const { t } = useTranslation();
  return t(`tasks.sessions.${session.toLowerCase() as Lowercase<TimeSlot>}`);
}
