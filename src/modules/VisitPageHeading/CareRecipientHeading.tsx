import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { PageHeading, type PageHeadingProps } from '@/ui/page/PageHeading';
import { CareRecipientContent } from './CareRecipientContent';

interface Props extends Omit<PageHeadingProps, 'above'> {
  careRecipient: CareRecipientRecord;
}

/** For pages about one client: two may live in one house, or be read about one after the other. */
export const CareRecipientHeading = ({ careRecipient, ...heading }: Props) => (
  <PageHeading {...heading} above={<CareRecipientContent careRecipient={careRecipient} />} />
);
