/*
 * Shows one recorded event, laid out by its category. contentOf chooses the layout; the plainer
 * ones are put together from a title line with the time above it and muted notes, and these pieces
 * disappear when their value is missing. Concerns and seizures go on to components of their own,
 * and what family may read of a concern is decided there. A category without a case gets the
 * general layout with reason, note and media.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { LogPerson } from '@/domain/careLog';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { MediaItem } from '@/modules/CareLog/MediaItem';
import type { EventViewProps } from '@/modules/ObservationRecords/eventViewProps';
import { OPTIONS } from '@/modules/ObservationRecords/foodProportions';
import { SeizureEventDetails, type SeizureEvent } from '@/modules/ObservationRecords/SeizureEventDetails';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { MarkdownText } from '@/ui/text/MarkdownText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ConcernDetails } from './ConcernDetails';

/**
 * Has no fallback for a missing time, so callers test for one first. Doses use it too.
 */
export const TimeStamp = ({ timestamp }: { timestamp: string }) => (
  <ThemedText regular fontSize="medium" color="darkGray">
    {readableDateStringWithTime(timestamp)}
  </ThemedText>
);

/** When, and what in a few words: "Heart rate - 72 beats/minute". */
const Title = ({
  title,
  status,
  timestamp,
  icon,
}: Pick<EventViewProps, 'title' | 'status' | 'timestamp' | 'icon'>) => (
  <>
    {timestamp ? <TimeStamp timestamp={timestamp} /> : null}
    {title ? (
      <View style={styles.title}>
        {icon ? <LineDrawing path={icon} size={theme.iconSizes.md} colour={theme.colors.darkGray} /> : null}
        <ThemedText fontWeight="bold" style={styles.text}>
          {[title, status].filter(Boolean).join(' - ')}
        </ThemedText>
      </View>
    ) : null}
  </>
);

/**
 * Renders nothing for a missing or empty note, so the layouts pass reason and note without testing
 * them.
 */
const Note = ({ note }: { note?: string }) =>
  note ? (
    <ThemedText regular color="darkGray">
      {note}
    </ThemedText>
  ) : null;

/** How much of a meal was eaten. */
function ConsumedPercentage({ percent }: { percent: number }) {
  const { t } = useTranslation();
  // Found by the exact percentage. One without an option shows as a bare number, "40%" for 40,
  // with neither icon nor words.
  const option = OPTIONS[percent];
  return (
    <View style={styles.title}>
      {option?.icon}
      <ThemedText style={styles.text}>
        {option ? `${percent}% - ${t(option.label)}` : `${percent}%`}
      </ThemedText>
    </View>
  );
}

function FoodIntakeEvent(entry: EventViewProps) {
  // Compared with null below and not tested for truth, because 0 is an answer too: nothing was
  // eaten.
  const percent = entry.source.consumed_percent;
  return (
    <>
      <Title {...entry} />
      {percent == null ? null : <ConsumedPercentage percent={percent} />}
      <Note note={entry.note} />
    </>
  );
}

/**
 * Unlike OtherEvent this keeps the icon, and it shows neither reason nor media.
 */
const MoodEvent = (entry: EventViewProps) => (
  <>
    <Title {...entry} />
    <Note note={entry.note} />
  </>
);

/**
 * The sentence with the time is shown in any case, hence the empty default. The cast rests on
 * contentOf, which sends only entries of the seizure category here.
 */
function SeizureObservation({ timestamp = '', source }: EventViewProps) {
  const { t } = useTranslation();
  return (
    <>
      <ThemedText regular fontSize="medium" color="darkGray">
        {t('report_details.seizures.recorded_at', { time: readableDateStringWithTime(timestamp) })}
      </ThemedText>
      <SeizureEventDetails event={source as SeizureEvent} />
    </>
  );
}

/**
 * The icon is taken out before the rest is spread, so Title gets none and writes its words without
 * a drawing.
 */
const OtherEvent = ({ icon: _, ...entry }: EventViewProps) => (
  <>
    <Title {...entry} />
    <Note note={entry.reason} />
    <Note note={entry.note} />
    <MediaItem media={entry.media} />
  </>
);

interface Props {
  entry: EventViewProps;
  /** The client and the carers of the visit, whom a record may name. */
  people?: readonly LogPerson[];
  /**
   * Matters to concerns alone, the one case that passes it on.
   */
  isForFamily?: boolean;
}

/**
 * Called as a plain function, not rendered as a component. A hook in one of its cases would run
 * for some categories and not for others; hooks belong in the layouts.
 */
function contentOf({ entry, people, isForFamily }: Props) {
  switch (entry.category) {
    case ObservationGrouping.nhs_covid_19_symptom_checker:
      // The details are markdown and stand alone, without title or time.
      return <MarkdownText>{entry.details ?? ''}</MarkdownText>;
    // ConcernDetails shows when the concern arose, as the carer answered; the time of the record
    // is therefore added above it.
    case ObservationGrouping.concern_raised:
      return (
        <>
          {entry.timestamp ? <TimeStamp timestamp={entry.timestamp} /> : null}
          <ConcernDetails entry={entry} people={people} isForFamily={isForFamily} />
        </>
      );
    case ObservationGrouping.food_intake:
      return <FoodIntakeEvent {...entry} />;
    case ObservationGrouping.mood:
      return <MoodEvent {...entry} />;
    case ObservationGrouping.seizures:
      return <SeizureObservation {...entry} />;
    default:
      return <OtherEvent {...entry} />;
  }
}

/** One record of a report. */
export const EventDetails = (props: Props) => <View>{contentOf(props)}</View>;

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  text: { flexShrink: 1 },
});
