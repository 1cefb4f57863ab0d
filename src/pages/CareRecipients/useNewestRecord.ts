import { useSelector } from 'react-redux';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';

/** What a page was opened with may be hours old: since then an allergy may have become known. */
export const useNewestRecord = (opened: CareRecipientRecord): CareRecipientRecord =>
  useSelector((state: RootState) => getRecipientById(state, opened.id)) ?? opened;
