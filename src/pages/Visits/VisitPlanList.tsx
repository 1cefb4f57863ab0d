/*
 * Lists the planned visits that a carer can choose from, with an optional link for starting
 * without a plan. Each plan gets a name, numbered among the plans of its day, and a time text that
 * depends on whether this carer has already checked in to it. Finished plans are moved to the top,
 * struck through and disabled, and a press on another one hands the whole plan to onSelect.
 */
import { StyleSheet } from 'react-native';
import type { CareSession } from '@/domain/careSessions';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { VisitStatus } from '@/domain/visits';
import { fromISO, toTime } from '@/i18n/times/dates';
import { writePattern } from '@/i18n/times/writeDate';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { ListItem } from '@/ui/lists/ListItem';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { nameOfPlan } from './nameOfPlan';

interface Props {
  /** Those to show. */
  plans: readonly ScheduledVisit[];
  /** Those of the day, by which the plans of one session are numbered. */
  plansOfDay: readonly ScheduledVisit[];
  sessions: readonly CareSession[];
  caregiverId: string;
  onSelect(plan: ScheduledVisit): void;
  /** Without it the list is all there is to choose from. */
  onSelectNone?(): void;
}

/**
 * Membership here decides three things for a row: its place in the list, its struck-through look
 * and whether it can be pressed. A plan with another status, such as one under way, stays open to
 * choose.
 */
const finished: readonly VisitStatus[] = [VisitStatus.CANCELLED, VisitStatus.COMPLETED, VisitStatus.DELETED];

/**
 * Looks for this carer's own entry, so a colleague's check-in does not change the text. Without an
 * entry, or with one that has no actual start, the planned range is shown.
 */
function describeTime({ caregivers, start_at, end_at }: ScheduledVisit, caregiverId: string): string {
  const startedAt = caregivers?.find(({ user }) => user.id === caregiverId)?.actual_start_at;
  // The planned start also lends its zone to the check-in time. With a start at +01:00, a check-in
  // stored as 08:05 UTC is written as 9:05.
  const start = fromISO(start_at);
  // A check-in that was made on this phone is told in UTC.
  return startedAt
    ? `Checked in at ${writePattern(fromISO(startedAt).setZone(start.zone), 'h:mma')}`
    : `Between ${toTime(start)} and ${toTime(fromISO(end_at))}`;
}

interface RowProps {
  plan: ScheduledVisit;
  name: string;
  time: string;
  isFinished: boolean;
  onPress(): void;
}

/**
 * The spoken value repeats name and time, because the label of the Touchable is the same for each
 * row and would not tell the plans apart.
 */
const VisitPlanListItem = ({ plan, name, time, isFinished, onPress }: RowProps) => (
  <Touchable
    testID={`visit-plan-${plan.id}`}
    aria-label="Select visit plan"
    aria-valuetext={`${name}, ${time}`}
    disabled={isFinished}
    onPress={onPress}
  >
    <ListItem
      label={
        <ThemedText fontSize="h5" strikeThrough={isFinished} color={isFinished ? 'darkGray' : 'charcoal'}>
          {name}
        </ThemedText>
      }
      description={
        <ThemedText regular color="darkGray" strikeThrough={isFinished}>
          {time}
        </ThemedText>
      }
      rightTick={isFinished}
    />
  </Touchable>
);

/** A client's own visits of a day: what is done comes first and can't be chosen. */
export function VisitPlanList({ plans, plansOfDay, sessions, caregiverId, onSelect, onSelectNone }: Props) {
  const isFinished = ({ status }: ScheduledVisit) => finished.includes(status);
  // Two filters keep the given order within each group. With A scheduled, B completed, C scheduled
  // and D cancelled, the list reads B, D, A, C.
  const inOrder = [...plans.filter(isFinished), ...plans.filter((plan) => !isFinished(plan))];
  return (
    <>
      {inOrder.map((plan) => (
        <VisitPlanListItem
          key={plan.id}
          plan={plan}
          name={nameOfPlan(plan, plansOfDay, sessions)}
          time={describeTime(plan, caregiverId)}
          isFinished={isFinished(plan)}
          onPress={() => onSelect(plan)}
        />
      ))}
      {onSelectNone ? (
        <LinkButton
          text="None of these seem right?"
          accessibilityLabel="Start unscheduled visit"
          clickHandler={onSelectNone}
          style={styles.none}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ none: { margin: theme.space.med } });
