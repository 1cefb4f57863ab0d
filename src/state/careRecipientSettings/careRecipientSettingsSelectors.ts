import { SettingType } from '@/domain/settings';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

/** As the service sends it: the reader checks that it is what the setting calls for. */
export const getCareRecipientSettingValue = traceSelector(
  'getCareRecipientSettingValue',
  (state: RootState, recipientId: string, settingType: SettingType): unknown =>
    state.careRecipientSettings[recipientId]?.find(({ type }) => type === settingType)?.value,
);

/** The care log of this client is kept on paper. */
export const isRecipientPaperCareLogOnly = traceSelector(
  'isRecipientPaperCareLogOnly',
  (state: RootState, recipientId: string) =>
    !!getCareRecipientSettingValue(state, recipientId, SettingType.DISABLE_CARE_LOG),
);
