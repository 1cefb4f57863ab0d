import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { MedicationScheduleType, MedicationTimingType } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { describeMaximumDose, describeMinimumInterval } from '@/i18n/texts/doseIntervals';
import { getTime } from '@/i18n/times/agencyTimes';
import { useAsk } from '@/modules/Questions/useAsk';
import { useChange } from '@/ui/timing/useChange';
import { describeSites } from './describeSites';
import { routeOf } from './prescription';

const timeOf = ({ type, timing_type, timestamp }: MedicationTaskInstance) =>
  type !== MedicationScheduleType.PRN &&
  timing_type === MedicationTimingType.EXACT_TIME &&
  getTime(timestamp);

/** What to give, when and where, as the carer has read it. */
export const describePlan = (dose: MedicationTaskInstance) =>
  [
    dose.product.full_name,
    timeOf(dose),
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

/** Other pages may lie over this one meanwhile. */
function useAsRead<Value>(value: Value): Value {
  const isFocused = useIsFocused();
  const [read, setRead] = useState(value);
  if (isFocused && read !== value) setRead(value);
  return isFocused ? value : read;
}

const between = '\n\n';

/** What the office changes or stops while a page is read or filled in is told over it: the reader may be past that line. */
export function useTellOfPlan(
  name: string,
  medications: readonly MedicationTaskInstance[],
  /** By its name; empty as long as all is planned. */
  stopped: string,
) {
  const { t } = useTranslation();
  const showPopup = useAsk();
  const tell = (news: 'changed' | 'stopped', what: string) =>
    showPopup({
      title: t(`medication.medication_details.${news}_title`),
      subtitle: `${what}\n${t(`medication.medication_details.${news}_help`)}`,
      confirmText: t('global.ok'),
      dismissText: null,
    });
  const plan = useAsRead(medications.map(describePlan).join(between));
  const told = useRef(plan);
  useChange(plan, () => {
    const known = told.current.split(between);
    told.current = plan;
    const news = plan.split(between).filter((dose) => !known.includes(dose));
    tell('changed', news.join(between) || name);
  });
  const stoppedAsRead = useAsRead(stopped);
  useChange(stoppedAsRead, () => {
    if (stoppedAsRead) tell('stopped', stoppedAsRead);
  });
}
