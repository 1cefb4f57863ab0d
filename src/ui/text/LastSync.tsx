/*
 * Puts the relative time since the last sync into a translated sentence, as its `timeFromNow`; a
 * caller's properties come last and so win over the grey, medium look.
 */
import type { DateTime } from 'luxon';
import type { TextStyle } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { I18nText } from './I18nText';
import { useTimeSince } from './useTimeSince';

export interface LastSyncProps extends KitProps<TextStyle> {
  lastSyncAt: DateTime;
}

export function LastSync({ lastSyncAt, ...rest }: LastSyncProps) {
  return (
    <I18nText
      i18n="pull_to_refresh.last_updated"
      i18nOptions={{ timeFromNow: useTimeSince(lastSyncAt) }}
      color="darkGray"
      fontSize="medium"
      regular
      {...rest}
    />
  );
}
