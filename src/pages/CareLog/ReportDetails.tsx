/*
 * Draws the full page of one report, which it looks up in the store by the id from the route. The
 * report's observations are divided once into notes, sections and doses, while three further event
 * types are picked straight from the list and get a card for each event. Below the head come visit
 * times, notes, those event cards, the remaining observations and the tasks. Cards without content
 * are left out, except that a report with no observations at all says so.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { CareLogItem } from '@/domain/careLog';
import { EventType } from '@/domain/eventTypes';
import type { News2ScoreEvent } from '@/domain/news2';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { getVisitEvent } from '@/domain/visitEvents';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { getTimeOfVisit } from '@/i18n/times/visitDurations';
import { LogCardHeader } from '@/modules/CareLog/LogCardHeader';
import { PermissionControl } from '@/modules/PermissionControl/PermissionControl';
import type { PageRoute } from '@/navigation/routeParams';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { Card } from '@/ui/lists/Card';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { MarkdownText } from '@/ui/text/MarkdownText';
import { ThemedText } from '@/ui/text/ThemedText';
import { keepAmounts } from '@/utils/markdown';
import { News2ScoreRecordedDetails } from './News2ScoreRecordedDetails';
import { Notes } from './Notes';
import { ReportObservations } from './ReportObservations';
import { getReportSections } from './reportSections';
import { ReportTasks } from './ReportTasks';
import { SbardConcernRaisedDetails, type SbardConcern } from './SbardConcernRaisedDetails';
import { VisitTimes } from './VisitTimes';

/**
 * Edge length or diameter handed to PersonPicture for the care recipient in the head.
 */
const pictureSize = 56;

/** The report has the time of its end: yesterday's score must not be read as this morning's. */
const titleWithTime = (title: string, { timestamp }: { timestamp: string }) =>
  `${title}, ${readableDateStringWithTime(timestamp)}`;

/**
 * Expects an item that exists; ReportDetails checks that first, so the hooks and the destructuring
 * here need no guard.
 */
function Report({ item }: { item: CareLogItem }) {
  const { t } = useTranslation();
  const { care_recipient, caregivers, observations, tasks, uncompleted_tasks } = item;
  // The division is done again only when the store hands over another item object, not at every
  // render.
  const { notes, sections, doses } = useMemo(() => getReportSections(item), [item]);
  // Either an ordinary check-in or an overridden one is enough to show the visit times. With
  // neither, the whole card is dropped, whatever the permission.
  const hasCheckIn = [EventType.check_in, EventType.visit_check_in_timestamp_overridden].some((type) =>
    getVisitEvent(item, type),
  );
  // Carer by carer; last what the office recorded.
  const ids = caregivers.map(({ id }) => id);
  // Gives the rank for sorting: with carers ann and bob, ann gets 0, bob 1 and anyone else 2,
  // which is ids.length. Without that case indexOf would give -1 and put the office first.
  const placeOf = (caregiverId: string) =>
    ids.includes(caregiverId) ? ids.indexOf(caregiverId) : ids.length;
  // Works on the copy that filter makes, because sort changes its array in place and the
  // observations belong to the store. Sorting is stable, so the events of one carer keep the order
  // in which the report has them.
  const ofType = (type: EventType) =>
    observations
      .filter(({ event_type }) => event_type === type)
      .sort((a, b) => placeOf(a.caregiver_id) - placeOf(b.caregiver_id));
  // Names every carer of the visit in one line, which becomes the first line of the subheader; the
  // time of the visit is the second.
  const visitedBy = t('report_details.card_header.visited_by', {
    caregiverNames: caregivers.map((caregiver) => getFullname(caregiver)),
  });
  // Heads two cards that cannot appear together: the one that says there are no observations, and
  // the one with sections and doses.
  const observationsTitle = t('report_details.has_section_types.observations');

  // The card for no observations looks at the raw list, not at the sections. A report whose single
  // observation is a general note therefore shows the notes card and no observations card at all.
  // The two ReportTasks stand here without a condition, as they draw nothing for an empty list.
  return (
    <PageContainer>
      <ReadingScrollView stickyHeaderIndices={useStickyHead()}>
        <HeadSheet>
          <LogCardHeader
            header={getFullname(care_recipient)}
            isPageTitle
            // The day too: else an old report could be taken for today's.
            subheader={`${visitedBy}\n${readableDateStringWithTime(getTimeOfVisit(item))}`}
            timestamp={item.timestamp}
            imageComponent={<PersonPicture person={care_recipient} size={pictureSize} />}
          />
        </HeadSheet>
        {hasCheckIn ? (
          <PermissionControl has={AgencyPermissions.VISITS_ACTUAL_TIMES_VIEW}>
            <Card head={{ text: t('report_details.has_check_in.visit_time') }}>
              <VisitTimes visit={item} />
            </Card>
          </PermissionControl>
        ) : null}
        {observations.length ? null : (
          <Card head={{ text: observationsTitle }}>
            <ThemedText regular color="darkGray">
              {t('report_details.no_observations')}
            </ThemedText>
          </Card>
        )}
        {notes.length ? (
          <Card head={{ text: t('report_details.has_note_observations.general_notes') }}>
            <Notes notes={notes} caregivers={caregivers} />
          </Card>
        ) : null}
        {ofType(EventType.soft_signs_of_deterioration_observed).map(({ id, note }) => (
          <Card
            key={id}
            head={{ text: t('report_details.has_soft_signs.soft_signs_deterioration_observed') }}
          >
            <MarkdownText>{keepAmounts(String(note || '—'))}</MarkdownText>
          </Card>
        ))}
        {ofType(EventType.news2_score_recorded).map((score) => (
          <Card
            key={score.id}
            head={{ text: titleWithTime(t('report_details.has_news2_scores.news2_score'), score) }}
          >
            <News2ScoreRecordedDetails observation={score as News2ScoreEvent} />
          </Card>
        ))}
        {ofType(EventType.sbard_concern_raised).map((concern) => (
          <Card
            key={concern.id}
            head={{ text: titleWithTime(t('report_details.has_sbards.concern_raised'), concern) }}
          >
            <SbardConcernRaisedDetails observation={concern as SbardConcern} />
          </Card>
        ))}
        {sections.length || doses.length ? (
          <Card head={{ text: observationsTitle }}>
            <ReportObservations {...item} sections={sections} doses={doses} />
          </Card>
        ) : null}
        <ReportTasks
          isDone
          title={t('report_details.has_tasks.completed_tasks')}
          tasks={tasks}
          caregivers={caregivers}
        />
        <ReportTasks
          isDone={false}
          title={t('report_details.has_tasks.tasks_not_completed')}
          tasks={uncompleted_tasks}
          caregivers={caregivers}
        />
      </ReadingScrollView>
    </PageContainer>
  );
}

/** All that was recorded in a visit. */
function ReportDetails() {
  // The route carries only the id, so the page shows whatever the store holds for it and follows
  // later changes to that item.
  const { reportId } = useRoute<PageRoute<'ReportDetails'>>().params;
  const item = useSelector(({ careLog }: RootState) => careLog.items[reportId]);
  // An id that the store does not have gives an empty screen instead of a failure in Report.
  return item ? <Report item={item} /> : null;
}

export default withProfiler(ReportDetails, { name: 'ReportDetails' });
