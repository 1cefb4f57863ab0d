/*
 * Finds one seizure in the store by the id in the route's params and shows its details in a card,
 * under a heading with the event's time. Only the id travels through navigation; the record itself
 * is selected here, so the screen renders again when that record changes. If it cannot be found,
 * the screen is blank.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { SeizureEventDetails } from '@/modules/ObservationRecords/SeizureEventDetails';
import type { RootState } from '@/state/rootState';
import { getWellbeingObservations } from '@/state/visit/visitSelectors';
import { Card } from '@/ui/lists/Card';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { theme } from '@/ui/theme';

/** What was recorded about one seizure. */
export function SeizureSummaryScreen() {
  const { t } = useTranslation();
  // The type argument is a promise to the compiler, not a check: whoever navigates here must pass
  // eventId, and without params this destructuring throws.
  const { eventId } = useRoute<RouteProp<{ page: { eventId: string } }>>().params;
  const event = useSelector((state: RootState) =>
    getWellbeingObservations(state, 'seizures').find(({ id }) => id === eventId),
  );
  // Catches both an id without a match and a record of another type, and narrows the type for the
  // details below. It has to stay after the hooks, which must run on every render.
  if (event?.event_type !== 'seizure_observation') return null;
  return (
    <PageContainer>
      <ReadingScrollView>
        <PageHeading
          showActiveVisitInfo
          title={t('wellbeing_report.seizures.summary_screen.title')}
          subtitle={t('report_details.seizures.recorded_at', {
            time: readableDateStringWithTime(event.timestamp),
          })}
        />
        <Card>
          <SeizureEventDetails event={event} customStyle={styles.row} />
        </Card>
      </ReadingScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: theme.space.sm },
});
