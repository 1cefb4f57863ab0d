/*
 * Shows one planned care task as a card that can be pressed, with its description, planned time
 * and, once there is one, its recorded outcome. `recordedOutcomeOf` decides whether the task
 * counts as recorded, and that single answer drives the strike-through, the grey text, the past
 * look and the outcome line. The same facts are joined into one label for screen readers.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { RegularTaskImportance } from '@/domain/tasks';
import { plannedTimeOf } from '@/i18n/texts/plannedTimes';
import { getTime, readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { Card } from '@/ui/lists/Card';
import { CardTime } from '@/ui/lists/CardTime';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { EssentialBadge } from './EssentialBadge';
import { OutcomeLine } from './OutcomeLine';
import { recordedOutcomeOf } from './recordedOutcome';

interface Props {
  careTask: PlannedCareTask;
  /** The same is planned for several hours of one part of the day. */
  isRepeated: boolean;
  /**
   * When this is off, an essential task carries no badge and isn't announced as essential. It is
   * also passed on to `recordedOutcomeOf`.
   */
  isEssentialTasksEnabled: boolean;
  onPress(): void;
}

/** What the plan asks for, or what became of it. */
export function CareTaskCard({ careTask, isRepeated, isEssentialTasksEnabled, onPress }: Props) {
  const { t } = useTranslation();
  const { description, timestamp, importance } = careTask.task_instance;
  const isEssential = isEssentialTasksEnabled && importance === RegularTaskImportance.ESSENTIAL;
  const recorded = recordedOutcomeOf(careTask.task_instance, isEssentialTasksEnabled);
  // The exact hour is added if the task is repeated, since the part of the day alone would not
  // tell the cards apart. "Morning" and "09:00" would become "Morning, 09:00"; a missing part
  // leaves no stray comma.
  const planned = [plannedTimeOf(careTask.task_instance), isRepeated && getTime(timestamp)]
    .filter(Boolean)
    .join(', ');
  // Empty parts are filtered out before joining. The time of the outcome is not in this list, as
  // it goes into `aria-valuetext`.
  const spoken = [
    t('spoken.care_task'),
    description,
    planned,
    isEssential && t('tasks.essential'),
    recorded && t(recorded.text),
  ];
  return (
    <Touchable
      aria-label={spoken.filter(Boolean).join(', ')}
      aria-valuetext={recorded?.time ? readableDateStringWithTime(recorded.time) : undefined}
      onPress={onPress}
    >
      <Card isPast={!!recorded} style={styles.card}>
        <View style={styles.row}>
          <ThemedText
            fontSize="h5"
            color={recorded ? 'darkGray' : 'charcoal'}
            strikeThrough={!!recorded}
            style={styles.description}
          >
            {description}
          </ThemedText>
          <CardTime time={planned} />
        </View>
        {isEssential ? <EssentialBadge /> : null}
        {recorded ? <OutcomeLine {...recorded} /> : null}
      </Card>
    </Touchable>
  );
}

/**
 * The description asks for a width of 170 and the row may wrap, so a long planned time moves to a
 * line of its own instead of squeezing the text.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: theme.space.sm },
  description: { flexGrow: 1, flexShrink: 1, flexBasis: 170 },
});
