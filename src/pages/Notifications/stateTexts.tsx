import { i18n, type TranslationKey } from '@/i18n/i18n';
import { Mascot, type Mood } from '@/ui/Mascot';

const states = {
  empty: ['up', 'notifications.empty_title', 'notifications.empty_subtitle'],
  loading: ['up', 'notifications.loading_title', 'notifications.loading_subtitle'],
  offline: ['sleep', 'notifications.offline_title', 'notifications.offline_subtitle'],
  listFailed: [
    'think',
    'notifications.notifications_error_title',
    'notifications.notifications_error_subtitle',
  ],
  messageFailed: [
    'think',
    'notifications.notification_error_title',
    'notifications.notification_error_subtitle',
  ],
} as const satisfies Record<string, [Mood, TranslationKey, TranslationKey]>;

/** What an `EmptyState` says in place of messages. */
export function stateTexts(state: keyof typeof states) {
  const [mood, title, subtitle] = states[state];
  return { image: <Mascot mood={mood} />, title: i18n.t(title), subtitle: i18n.t(subtitle) };
}
