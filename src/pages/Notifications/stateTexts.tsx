/*
 * Looks up a state by name and gives the picture, title and subtitle to show for it, translating
 * the two keys at the time of the call.
 */
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { Mascot, type Mood } from '@/ui/drawings/Mascot';

/**
 * Two of the states below share this tuple, so a change here alters both.
 */
const noMessage = [
  'think',
  'notifications.notification_error_title',
  'notifications.notification_error_subtitle',
] as const;

/**
 * The order mood, title, subtitle matters, because the entries are taken apart by position. The
 * satisfies check catches an unknown mood or key, yet leaves the state names exact for the
 * parameter of stateTexts.
 */
const states = {
  loading: ['up', 'notifications.loading_title', 'notifications.loading_subtitle'],
  offline: ['sleep', 'notifications.offline_title', 'notifications.offline_subtitle'],
  'data fetch': noMessage,
  'no notification data': noMessage,
  'empty list': ['up', 'notifications.empty_title', 'notifications.empty_subtitle'],
  'failed list': [
    'think',
    'notifications.notifications_error_title',
    'notifications.notifications_error_subtitle',
  ],
} as const satisfies Record<string, readonly [Mood, TranslationKey, TranslationKey]>;

/** What an `EmptyState` says in place of messages. */
export function stateTexts(state: keyof typeof states) {
  const [mood, title, subtitle] = states[state];
  return { image: <Mascot mood={mood} />, title: i18n.t(title), subtitle: i18n.t(subtitle) };
}
