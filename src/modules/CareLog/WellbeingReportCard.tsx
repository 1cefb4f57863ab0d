/*
 * Draws one visit as a card whose border and foot take their colours from the visit's progress.
 * The card derives everything from the `item` it is given: the notes supply the text and the
 * photos, and the observations are sorted into those counted as concerns and those counted as
 * observations. `VisitProgressBar` adds the label and, for those with the permission, how long the
 * visit took or has lasted so far. Presses go to a layer behind the contents, so the order and the
 * `pointerEvents` of the parts matter.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CareLogItem } from '@/domain/careLog';
import { EventType } from '@/domain/eventTypes';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { visitProgress } from '@/domain/visitEvents';
import { Progress } from '@/domain/visits';
import type { TranslationKey } from '@/i18n/i18n';
import { getTimeOfVisit, getVisitTimes, isSomebodyThere, renderDuration } from '@/i18n/times/visitDurations';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { placeInCareLog } from '@/modules/ObservationRecords/observationKinds';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { Card, CardFoot } from '@/ui/lists/Card';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme, type ColorName, type Colour } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { DurationCounter } from './DurationCounter';
import { LogCardHeader } from './LogCardHeader';
import { LogCardTimestamp, useTimestampTexts } from './LogCardTimestamp';
import { MediaItem } from './MediaItem';
import { OverviewItem, OverviewItemSeparator } from './OverviewItem';

/**
 * Being a `Record` over `Progress`, this fails to compile when a new state has no look. `light`
 * serves twice, as the card's border and as the background of its foot.
 */
const looks: Record<Progress, { light: ColorName; dark: Colour; label: TranslationKey }> = {
  [Progress.CANCELLED]: {
    light: 'lightRed',
    dark: 'darkestRed',
    label: 'log_page.visit_progress.report_cancelled',
  },
  [Progress.IN_PROGRESS]: {
    light: 'lightBlue',
    dark: theme.brand[5],
    label: 'log_page.visit_progress.visit_in_progress',
  },
  [Progress.COMPLETED]: {
    light: 'lightPurple',
    dark: 'darkestPurple',
    label: 'log_page.visit_progress.visit_completed',
  },
};

/** Where early-warning scores are recorded, an SBARD is the only way to raise one. */
const concernTypes: string[] = [EventType.concern_raised, EventType.sbard_concern_raised];

/**
 * The label is shown to everybody; the permission decides only about the length at the right.
 */
function VisitProgressBar({ item, progress }: { item: CareLogItem; progress: Progress }) {
  const { t } = useTranslation();
  const seesTimes = useHasPermission(AgencyPermissions.VISITS_ACTUAL_TIMES_VIEW);
  const { checkIn, checkOut = '' } = getVisitTimes(item.visit_events);
  const { light, dark, label } = looks[progress];
  // Without a check-in there is nothing to count from, so no length is shown. A missing check-out
  // reaches `renderDuration` as an empty string.
  const duration = checkIn && renderDuration(t, checkIn, checkOut);
  // A visit in progress gets the running counter only while somebody is there; otherwise it shows
  // the same fixed duration as a completed one. Building the counter's element here costs no
  // timer: it is mounted only if `length[progress]` picks it and the permission allows it.
  const length = {
    [Progress.CANCELLED]: null,
    [Progress.IN_PROGRESS]:
      checkIn && isSomebodyThere(item.visit_events) ? <DurationCounter since={checkIn} /> : duration,
    [Progress.COMPLETED]: duration,
  };
  return (
    <CardFoot
      text={t(label).toLocaleUpperCase()}
      right={seesTimes ? length[progress] : null}
      color={light}
      textColor={dark}
    />
  );
}

interface Props {
  item: CareLogItem;
  testID?: string;
  accessibilityLabel?: string;
  onPress(): void;
}

/** A visit at a glance. It opens wherever it is pressed, but for its photos. */
export function WellbeingReportCard({ item, testID, accessibilityLabel, onPress }: Props) {
  const { t } = useTranslation();
  const { care_recipient, caregivers, observations, tasks } = item;
  // Used twice: for the day and time in the corner, and in the header if the client's name is
  // empty.
  const timestamp = getTimeOfVisit(item);
  const progress = visitProgress(item);
  // Besides formatting, this hook renders the card anew when the day changes, so it has to be
  // called unconditionally.
  const time = useTimestampTexts(timestamp);
  const name = getFullname(care_recipient);
  const visitedBy = t('log_page.wellbeing_report_card.visited_by', {
    caregiverNames: caregivers.map((caregiver) => getFullname(caregiver)),
  });
  // The text on the card comes from the first note alone, and is left out if that one has none.
  // The photos come from all the notes.
  const notes = observations.filter(({ event_type }) => event_type === EventType.general_observation);
  const concerns = observations.filter(({ event_type }) => concernTypes.includes(event_type));
  // Concerns have a count of their own and must not appear in both. Of six observations, two of
  // them concerns and one more placed 'in its assessment', three are counted here. `includes`
  // compares by identity, which works because both lists hold the same objects.
  const counted = observations.filter(
    (event) => !concerns.includes(event) && placeInCareLog(event) !== 'in its assessment',
  );
  // The `Touchable` comes first and fills the card, so the other parts lie over it. Those wrapped
  // in `unpressable` let a press fall through to it, while the photos are outside such a wrapper
  // and take their own. As the texts are not its children, it repeats the name, the visitors and
  // the time in `aria-valuetext`.
  return (
    <Card padding={0} style={[styles.card, { borderColor: theme.colors[looks[progress].light] }]}>
      <Touchable
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        aria-valuetext={[name, visitedBy, ...time].join(', ')}
        onPress={onPress}
        style={styles.ground}
      />
      <View style={[styles.content, styles.unpressable]}>
        <View style={styles.head}>
          <View style={styles.who}>
            <LogCardHeader
              header={name}
              subheader={visitedBy}
              timestamp={timestamp}
              imageComponent={<PersonPicture person={care_recipient} />}
            />
          </View>
          <LogCardTimestamp texts={time} />
        </View>
        {notes[0]?.note ? <ThemedText numberOfLines={3}>{String(notes[0].note)}</ThemedText> : null}
        <View style={styles.counts}>
          <OverviewItem
            testID="task-count"
            name={t('care_plan.beta_care_plan.tasks')}
            icon={observationIcons.tasks}
            count={tasks.length}
          />
          <OverviewItemSeparator />
          <OverviewItem
            testID="observation-count"
            name={t('report_details.has_section_types.observations')}
            icon={observationIcons.pulse_rate}
            count={counted.length}
          />
          <OverviewItemSeparator />
          <OverviewItem
            testID="concern-count"
            name={t('wellbeing_report.section_name.concern_raised')}
            icon={iconPaths.AlertIcon}
            count={concerns.length}
          />
        </View>
      </View>
      <MediaItem media={notes.flatMap(({ media }) => media ?? [])} style={styles.photos} />
      <View style={styles.unpressable}>
        <VisitProgressBar item={item} progress={progress} />
      </View>
    </Card>
  );
}

/**
 * The photos repeat the 14 of `content` as margins, because they stand outside it to remain
 * pressable and still have to line up with the text.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.white },
  unpressable: { pointerEvents: 'none' },
  content: { padding: 14, gap: theme.space.xs },
  head: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.xs },
  // In a large text the time stands below, before it breaks a name.
  who: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, flexBasis: 180 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.space.med },
  photos: { alignSelf: 'flex-start', marginTop: -theme.space.xxs, marginHorizontal: 14, marginBottom: 14 },
});
