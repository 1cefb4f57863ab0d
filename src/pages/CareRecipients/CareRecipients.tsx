/*
 * Lists the clients held in the store, under a heading with their number. The clients come from a
 * selector, while useRecipientList tells how the download stands and renews it. The two are kept
 * apart so that a client list already held stays on show when a download fails, and an empty one
 * is not mistaken for having no clients. Pressing a row goes through openCareRecipient.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AgencyNotice } from '@/modules/AgencyNotice/AgencyNotice';
import { InProgressActivitiesBanner } from '@/modules/InProgressVisits/InProgressActivitiesBanner';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import {
  getAllRecipients,
  hasLimitedCarePlanDownloads,
} from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { SubHeader } from '@/ui/header/SubHeader';
import { ScrollableList } from '@/ui/lists/ScrollableList';
import { PageContainer } from '@/ui/page/PageContainer';
import { theme } from '@/ui/theme';
import { openCareRecipient } from './openCareRecipient';
import { CareRecipientWrapper } from './PersonRow';
import { useRecipientList } from './useRecipientList';

/**
 * Stands outside the component, so the list gets the same function on each render.
 */
const idOf = ({ id }: CareRecipientRecord) => id;

/** Everybody whom the carer, or the family member, is linked to. */
function CareRecipients() {
  const { t } = useTranslation();
  const careRecipients = useSelector(getAllRecipients);
  const isMember = useSelector(isCareCircleMember);
  const isDownloadLimited = useSelector(hasLimitedCarePlanDownloads);
  const { isMissing, isLoading, lastSyncAt, refresh } = useRecipientList();
  const count = careRecipients.length;
  // Unknown means no list and nobody to show. With isMissing and 0 clients the heading is left
  // out, as it would claim a count of 0; with 3 clients held it says 3, and with a downloaded
  // empty list it rightly says 0.
  const isUnknown = isMissing && !count;
  // The const assertion keeps the two possible keys as literal types instead of a plain string, so
  // t can check them against the known translations.
  const countText = `care_recipient.list.subtitle_${isMember ? 'care_recipients' : 'clients'}` as const;
  // Gives no attributes while the list loads, so that a count that is about to change is not
  // reported as the number of clients.
  useScreenView('View Care Recipient List - Clients', () =>
    isLoading ? undefined : { number_of_clients: count },
  );
  // Stays the same function until the download limit changes, so other renders give the list no
  // new renderItem. The limit has to be in the dependencies, or rows would keep the old value.
  const renderItem = useCallback(
    ({ item }: { item: CareRecipientRecord }) => (
      <CareRecipientWrapper
        careRecipient={item}
        onSelect={openCareRecipient}
        isDownloadLimited={isDownloadLimited}
      />
    ),
    [isDownloadLimited],
  );
  // NotLoaded, with its retry, is passed only when the list is missing. After a download that
  // brought nobody the prop is undefined, which leaves the empty state to ScrollableList.
  return (
    <PageContainer hasLip={isUnknown}>
      {isUnknown ? null : <SubHeader boldText shadow leftText={t(countText, { count })} />}
      <ScrollableList
        data={careRecipients}
        keyExtractor={idOf}
        renderItem={renderItem}
        onRefresh={refresh}
        loading={isLoading}
        lastSyncAt={lastSyncAt}
        AgencyBanner={
          <>
            <OfflineStatus isBrief style={styles.notice} />
            <AgencyNotice />
          </>
        }
        emptyStateComponent={isMissing ? <NotLoaded onRetry={refresh} /> : undefined}
      />
      <InProgressActivitiesBanner />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ notice: { marginTop: theme.space.sm } });

export default withProfiler(CareRecipients, { name: 'CareRecipients' });
