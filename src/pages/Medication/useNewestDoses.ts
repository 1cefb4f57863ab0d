import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { isAsNeeded } from '@/domain/medication';
import { omitInactivePRN } from '@/domain/medicationOutcomes';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { instant } from '@/i18n/times/agencyTimes';
import type { NamedDoses } from '@/navigation/routeParams';
import { getDosesOfHistory } from '@/state/medicationTaskHistory/medicationTaskHistorySelectors';
import type { RootState } from '@/state/rootState';
import { getLastSyncAt, getRecipientTasks, getRecipientZone } from '@/state/tasks/tasksSelectors';
import { useToday } from '@/ui/timing/useToday';
import { useFetchNewest } from './useFetchNewest';

/** The page is drawn first. */
const drawnInMs = 100;

type Doses = readonly MedicationTaskInstance[];

interface NewestDoses {
  /** Those that are gone stay as they were last. */
  medications: Doses;
  /** The office has taken them from the plan while the page was open, or their course has ended. */
  areStopped: boolean;
}

/** The doses for which a page was opened, as the phone knows them by now. */
export function useNewestDoses({ careRecipientId, doseIds }: NamedDoses): NewestDoses {
  const fetchNewest = useFetchNewest(careRecipientId);
  useEffect(() => {
    const timer = setTimeout(fetchNewest, drawnInMs);
    return () => clearTimeout(timer);
  }, [fetchNewest]);
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, careRecipientId));
  const planned = useMemo(() => tasks.filter(isMedicationTaskInstance), [tasks]);
  const history = useSelector((state: RootState) => getDosesOfHistory(state, careRecipientId));
  const timezone = useSelector((state: RootState) => getRecipientZone(state, careRecipientId));
  const today = useToday(timezone);
  const lastSyncAt = useSelector((state: RootState) => getLastSyncAt(state, careRecipientId));
  const isTodayKnown = !!lastSyncAt && lastSyncAt >= today;

  const [opened] = useState(() => {
    const choose = (doses: Doses) => doseIds.flatMap((id) => doses.find((dose) => dose.id === id) ?? []);
    const [inPlan, inHistory] = [choose(planned), choose(history)];
    // Only the history tells of an as-needed dose by itself; today's tasks tell of all that were given.
    const isPast = !inPlan.length || inHistory.some((dose) => isAsNeeded(dose) && dose.events.length > 0);
    return { isPast, doses: isPast ? inHistory : inPlan };
  });
  const found = useMemo(() => {
    const midnight = today.toMillis();
    const doses = opened.isPast ? history : planned;
    return opened.doses.flatMap((known) => {
      const dose = doses.find(({ id }) => id === known.id);
      if (opened.isPast || !isAsNeeded(known) || instant(known.timestamp) >= midnight) return dose ?? [];
      // A medicine that is taken as needed goes on after midnight, with another id.
      const schedule = known.medication_schedule_id;
      const ofToday = doses.find(
        (one) => one.medication_schedule_id === schedule && instant(one.timestamp) === midnight,
      );
      return ofToday ?? (isTodayKnown ? [] : (dose ?? []));
    });
  }, [opened, history, planned, today, isTodayKnown]);

  const [last, setLast] = useState(opened.doses);
  if (found.length && found !== last) setLast(found);
  // What is over leaves the phone, too.
  const isDue = (dose: MedicationTaskInstance) =>
    isAsNeeded(dose) ? isTodayKnown : instant(dose.timestamp) >= today.toMillis();
  const areOver = found.length ? !found.some(omitInactivePRN({ timezone })) : last.every(isDue);
  // From the history, what is given as needed is opened only where today has none of it.
  const areStopped = opened.isPast ? isTodayKnown && opened.doses.some(isAsNeeded) : areOver;
  return { medications: found.length ? found : last, areStopped };
}
