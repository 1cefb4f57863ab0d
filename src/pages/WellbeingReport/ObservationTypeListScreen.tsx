/*
 * Lists kinds of readings, one row per entry in `groups`, each with its count and its last
 * reading. The screen splits the events by type and hands every row its share; the row works out
 * its texts from the last record. Rows without records show an empty text instead. Presses are
 * only passed on to the parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { ObservationGroupingMapping } from '@/domain/observationGroupings';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import {
  iconSourceForEvent,
  nameInList,
  summaryForEvent,
} from '@/modules/ObservationRecords/observationKinds';
import { ReviewPage } from '@/modules/ObservationRecords/ReviewPage';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { Pill } from '@/ui/lists/Pill';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/**
 * Indexing with `[number]` turns the event types listed under the three groupings into one union.
 */
export type ReadingType = (typeof ObservationGroupingMapping)[ReadingGrouping][number];
export type ReadingGrouping = 'blood_tests' | 'urine_tests' | 'vital_signs';
type Reading = RecordedEvent<ReadingType>;

interface Props {
  title: string;
  subtitle: string;
  /** A row each. */
  groups: readonly ReadingType[];
  /** In the order in which they were recorded. */
  events: readonly Reading[];
  viewAllText: string;
  ctaText: string;
  onGroupPress(type: ReadingType): void;
  onCtaPress(): void;
  onViewAllPress(): void;
}

/** How often each kind of reading was taken, and what it was the last time. */
export function ObservationTypeListScreen({
  title,
  subtitle,
  groups,
  events,
  viewAllText,
  ctaText,
  onGroupPress,
  onCtaPress,
  onViewAllPress,
}: Props) {
  const { t } = useTranslation();
  // Rows follow `groups`, so a kind without readings still gets one, while `isEmpty` looks at the
  // events of all kinds together.
  return (
    <ReviewPage
      title={title}
      subtitle={subtitle}
      extraWay={{
        text: viewAllText,
        accessibilityLabel: t('spoken.view_all_observations'),
        onPress: onViewAllPress,
      }}
      ctaText={ctaText}
      onCtaPress={onCtaPress}
      isEmpty={events.length === 0}
    >
      {groups.map((type) => (
        <ObservationTypeListItem
          key={type}
          type={type}
          records={events.filter(({ event_type }) => event_type === type)}
          onPress={() => onGroupPress(type)}
        />
      ))}
    </ReviewPage>
  );
}

/** The value goes to the next line as a whole; only where even that is too short does its unit go on below. */
const LastReading = ({ time, value }: { time: string; value: string }) => (
  <View style={styles.reading}>
    <ThemedText regular color="darkGray">
      {time}
    </ThemedText>
    <ThemedText regular color="darkGray">
      {value.replaceAll(' ', '\u00A0').replace(/\/(?=\p{L})/u, '/\u200B')}
    </ThemedText>
  </View>
);

interface ItemProps {
  type: ReadingType;
  /**
   * Already narrowed to `type` and still in recorded order, which the choice of the last reading
   * relies on.
   */
  records: readonly Reading[];
  onPress(): void;
}

function ObservationTypeListItem({ type, records, onPress }: ItemProps) {
  const { t } = useTranslation();
  const label = nameInList(type);
  // The last one recorded, not the one with the latest timestamp: 10:00 followed by 09:00 gives
  // 09:00. An empty list gives undefined, which leads to the empty text, the quiet look and no
  // count.
  const last = records.at(-1);
  // The two parts stay separate so that they can wrap as blocks. `status` joins them with the
  // plain value, as in "1 May, 10:00: 72 beats/minute", without the special spaces put in for
  // display.
  const reading = last && {
    time: `${readableDateStringWithTime(last.timestamp)}:`,
    value: summaryForEvent(last),
  };
  return (
    <PressableListItem
      accessibilityLabel={label}
      onPress={onPress}
      icon={iconSourceForEvent({ event_type: type })}
      label={label}
      description={
        reading ? <LastReading {...reading} /> : t(`wellbeing_report.observations_empty_state.${type}`)
      }
      status={reading && `${reading.time} ${reading.value}`}
      isQuiet={!last}
      right={
        last && (
          <View style={styles.end}>
            <Pill text={String(records.length)} accessibilityLabel={t('spoken.count_of', { name: label })} />
            <SvgIcon name="ChevronRight" iconColour="darkPurple" />
          </View>
        )
      }
    />
  );
}

/**
 * Wrapping works on the two texts as wholes. In "72 beats/minute" the space becomes non-breaking
 * and a break is allowed only after the slash; in "120/80" a digit follows the slash, so no break
 * is added there.
 */
const styles = StyleSheet.create({
  reading: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.xxs },
  end: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
});
