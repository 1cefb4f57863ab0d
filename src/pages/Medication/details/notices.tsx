import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { describeMaximumDose, describeMinimumInterval, describeNextDose } from '@/i18n/texts/doseIntervals';
import { timeOfDay } from '@/i18n/texts/plannedTimes';
import type { RootState } from '@/state/rootState';
import { findWhetherTooEarly } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { Callout } from '@/ui/lists/Callout';
import { theme } from '@/ui/theme';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { describeRecord } from '../describeRecord';
import { describeSites } from '../describeSites';
import { routeOf } from '../prescription';

/** What to give, when and how, as the page tells it. */
const describePlan = (dose: MedicationTaskInstance) =>
  [
    timeOfDay(dose),
    dose.product.full_name,
    dose.dose_size,
    dose.dose_range?.text,
    routeOf(dose),
    describeSites(dose),
    describeMinimumInterval(dose),
    describeMaximumDose(dose),
    dose.note,
  ]
    .filter(Boolean)
    .join('\n');

interface Props {
  medications: readonly MedicationTaskInstance[];
  areStopped: boolean;
}

/**
 * The office has changed or stopped what the page is about since it was opened. The carer may have given the dose already,
 * so the page stays and still leads to its record.
 */
export function PlanNotice({ medications, areStopped }: Props) {
  const { t } = useTranslation();
  const plan = medications.map(describePlan).join('\n');
  const [asOpened] = useState(plan);
  if (!areStopped && plan === asOpened) return null;
  return (
    <Callout
      danger
      style={styles.notice}
      title={t(`medication.medication_details.${areStopped ? 'stopped' : 'changed'}_title`)}
      content={areStopped ? t('medication.medication_details.stopped_help') : null}
    />
  );
}

/** What is given as needed may have to wait: whoever reads it before the dose need not be asked after it. */
export function TooEarlyNotice({ medication }: { medication: MedicationTaskInstance }) {
  useEveryMinute();
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, medication.care_recipient_id));
  const tooEarly = findWhetherTooEarly(medication, tasks);
  return tooEarly ? (
    <Callout
      danger
      style={styles.notice}
      title={describeNextDose(tooEarly.next)}
      content={describeRecord(tooEarly.last)}
    />
  ) : null;
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: theme.space.med, marginBottom: theme.space.xs },
});
