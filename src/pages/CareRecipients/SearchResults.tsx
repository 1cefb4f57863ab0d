/*
 * Lists found clients and carers in two sections under headings with their numbers. Each person is
 * wrapped in a row that carries its type, and that type picks the component, the handler and the
 * heading's text. Choosing a client opens that client, choosing a carer opens the carer's log.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getCallName } from '@/domain/personNames';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import type { CaregiverSummary } from '@/state/caregivers/caregiversTypes';
import { getCareLog } from '@/state/careLog/careLogActions';
import { hasLimitedCarePlanDownloads } from '@/state/careRecipients/careRecipientsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { underHead } from '@/ui/page/underHead';
import { ListHeading } from '@/ui/text/ListHeading';
import { openCareRecipient } from './openCareRecipient';
import { CareRecipientWrapper, PersonRow } from './PersonRow';

interface Found {
  careRecipients: CareRecipientRecord[];
  caregivers: CaregiverSummary[];
}

/**
 * The type tells the two apart: once it is checked, TypeScript knows which kind of person the row
 * holds.
 */
type Row =
  { type: 'care_recipients'; person: CareRecipientRecord } | { type: 'caregivers'; person: CaregiverSummary };

const idOf = ({ person }: Row) => person.id;

/**
 * Outside the component, so it is the same function at every drawing and the memoised client rows
 * can be skipped. Tracking is not waited for.
 */
function selectCareRecipient(careRecipient: { id: string }) {
  openCareRecipient(careRecipient);
  void AnalyticsService.track('Select Care Recipient', { recipientId: careRecipient.id });
}

/** Drawn apart from the search field, so that typing never waits for it. */
export const SearchResults = memo(function SearchResults({ careRecipients, caregivers }: Found) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isDownloadLimited = useSelector(hasLimitedCarePlanDownloads);
  // The first page of the log is requested before navigating, so it is already on its way when the
  // page opens. For a carer called Ann the title is "Ann's updates".
  const selectCaregiver = (caregiver: CaregiverSummary) => {
    dispatch(getCareLog(1, { caregiverId: caregiver.id }));
    const title = `${getCallName(caregiver)}'s updates`;
    NavigationService.navigate(MainStackScreen.CAREGIVER_LOG_PAGE, { caregiver, title });
  };
  // The order here is the order on the page: clients first.
  const sections: { type: Row['type']; data: Row[] }[] = [
    { type: 'care_recipients', data: careRecipients.map((person) => ({ type: 'care_recipients', person })) },
    { type: 'caregivers', data: caregivers.map((person) => ({ type: 'caregivers', person })) },
  ];
  // Sections without anybody are dropped, or a heading would announce 0 found. Taps are handled
  // while the keyboard is up, so the first one already chooses a row.
  return (
    <SectionList
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={idOf}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      style={underHead.list}
      contentContainerStyle={underHead.content}
      renderSectionHeader={({ section: { type, data } }) => (
        <ListHeading isNews>
          {t(`search_page.search_results.${type}_found`, { count: data.length })}
        </ListHeading>
      )}
      renderItem={({ item }) =>
        item.type === 'caregivers' ? (
          <PersonRow person={item.person} onSelect={selectCaregiver} />
        ) : (
          <CareRecipientWrapper
            careRecipient={item.person}
            onSelect={selectCareRecipient}
            isDownloadLimited={isDownloadLimited}
          />
        )
      }
    />
  );
});
