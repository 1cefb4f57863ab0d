/*
 * Puts up to three questions between a filled-in form and its recording, each of which can stop
 * it: whether a dose of another time is meant, whether to give again what somebody else has just
 * recorded, and whether it is too early. The same hook watches the store while the form is open,
 * so news is asked about when it comes and not only on saving. Records that the carer has accepted
 * are remembered for both ways, so they don't come up again. The function it returns reads the
 * store afresh at each step, because answers and downloads take time.
 */
import isEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector, useStore } from 'react-redux';
import { doseWasRecorded, isAsNeeded, wasGiven } from '@/domain/medication';
import type { MedicationEvent, MedicationTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { describeMaximumDose, describeMinimumInterval, describeNextDose } from '@/i18n/texts/doseIntervals';
import { compareEventsByTimestampDesc, isDateToday } from '@/i18n/times/agencyTimes';
import { questionOfDay, useAskFirst } from '@/modules/Questions/useAskFirst';
import { NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import type { RootState } from '@/state/rootState';
import { findWhetherTooEarly, getMedicationScheduleHistory } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import type { Observation } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { isDoseOfOtherTime } from '@/state/visits/visitPlanSelectors';
import { useNewestFromServices } from '@/modules/Questions/useNewestFromServices';
import { describeRecord } from '../describeRecord';
import { describePlan, useTellOfPlan } from '../useTellOfPlan';
import { useDose } from './doseContext';
import { useOriginMedicationScreen } from './useOriginMedicationScreen';

/** What became of the dose; of an as-needed medicine, of all its latest doses. */
const getRecords = (medicine: MedicationTaskInstance, tasks: readonly TaskInstance[]): MedicationEvent[] =>
  (isAsNeeded(medicine)
    ? getMedicationScheduleHistory(medicine, tasks)
    : tasks.filter(isMedicationTaskInstance).flatMap((dose) => (dose.id === medicine.id ? dose.events : []))
  ).filter(doseWasRecorded);

/**
 * On a weak signal the news that somebody else has given the dose, or that the office has changed or stopped it, may only
 * come while this carer records it. Whoever has not given it yet must not, and whoever has needs the record. Gives the
 * question that is to be answered before anything is recorded.
 */
export function useDoseNews(
  stopped: readonly MedicationTaskInstance[],
): (records: readonly Observation[]) => Promise<boolean> {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const askFirst = useAskFirst();
  const { name, medications, about } = useDose();
  const getOrigin = useOriginMedicationScreen(about.care_recipient_id ?? '');
  // Reads the set of known ids that is declared below, so it may only run after that line; the
  // selector further down is its first caller. With nothing new, the first element of the empty
  // list is undefined.
  const getNews = (state: RootState) => {
    const tasks = getRecipientTasks(state, about.care_recipient_id);
    const me = getOngoingVisit(state)?.careGiverId;
    const records = medications.flatMap((medication) => getRecords(medication, tasks));
    return records
      .filter(({ id, caregiver_id }) => !known.has(id) && caregiver_id !== me)
      .sort(compareEventsByTimestampDesc)[0];
  };
  // Filled once, on the first render: whatever is recorded by then counts as seen, and only ids
  // that come later are news.
  const [known] = useState(() => {
    const tasks = getRecipientTasks(getState(), about.care_recipient_id);
    return new Set(medications.flatMap((one) => getRecords(one, tasks)).map(({ id }) => id));
  });
  // Selects just the id, so the form is drawn again for another newest record but not for each
  // change to the tasks.
  const newsId = useSelector((state: RootState) => getNews(state)?.id);

  const findTooEarly = (doses: readonly MedicationTaskInstance[]) => {
    const tasks = getRecipientTasks(getState(), about.care_recipient_id);
    return doses.flatMap((dose) => findWhetherTooEarly(dose, tasks) ?? []);
  };

  // Ids of records the carer has said yes to. Both the question about news and the one about the
  // interval add to it and look into it, so one yes answers both.
  const accepted = useRef(new Set<string>());
  const askWhetherMeant = async () => {
    const news = getNews(getState());
    // Only the newest record is looked at. After a yes to record A this passes, but a later record
    // B asks once more.
    if (!news || accepted.current.has(news.id)) return true;
    const next = findTooEarly(medications)[0]?.next;
    const isMeant = await askFirst({
      title: t('medication.taken_details.readminister'),
      subtitle: [name, describeRecord(news), next && describeNextDose(next)].filter(Boolean).join('\n'),
      confirmText: t('medication.taken_details.confirm_readminister'),
      dismissText: t('medication.taken_details.cancel_readminister'),
    });
    if (isMeant) accepted.current.add(news.id);
    else {
      // A no leaves the form for the list it was opened from, as the dose is not to be given after
      // all.
      const [screen, params] = getOrigin();
      closeWithoutAsking(() => void NavigationService.navigate(screen, params));
    }
    return isMeant;
  };
  // As an effect event it sees the latest props and state, while the effect below depends on the
  // id alone and doesn't ask again on every render.
  const ask = useEffectEvent(() => void askWhetherMeant());
  useEffect(() => {
    if (newsId) ask();
  }, [newsId]);

  // The rest of a pack is still to be given.
  const isPart = stopped.length < medications.length;
  // With one of three doses stopped, the last argument is that product's name; with all three, the
  // name of the whole. With none it is an empty string, about which useTellOfPlan stays silent.
  useTellOfPlan(
    name,
    medications,
    isPart ? stopped.map(({ product }) => product.full_name).join(', ') : name,
  );

  // Keeps a yes for as long as the form is open. A no leaves it false, so the next attempt to save
  // asks again.
  const isTimeMeant = useRef(false);
  const askForTime = async () => {
    const [first] = medications;
    if (isTimeMeant.current || !first || !isDoseOfOtherTime(getState(), first)) return true;
    isTimeMeant.current = await askFirst(
      isDateToday(first.timestamp)
        ? { title: t('medication.record_dose.other_time'), subtitle: name }
        : // The form may have been opened the day before.
          questionOfDay(first.timestamp, name),
    );
    return isTimeMeant.current;
  };
  const askWhetherTooEarly = async (records: readonly Observation[]) => {
    // Records are matched to doses by position, so they have to come in the order of the
    // medications. Doses without a record, or not given, can't be too early.
    const given = medications.filter((_, index) => records[index] && wasGiven(records[index]));
    const tooEarly = findTooEarly(given).filter(({ last }) => !accepted.current.has(last.id));
    if (!tooEarly.length) return true;
    const tell = ({ last, next, prescription }: (typeof tooEarly)[number]) => {
      // The name already stands on the first line of the question, so a product it contains isn't
      // written twice.
      const product = name.includes(last.product.full_name) ? '' : last.product.full_name;
      return [
        [product, describeRecord(last)].filter(Boolean).join(', '),
        describeMinimumInterval(prescription),
        describeMaximumDose(prescription),
        next && describeNextDose(next),
      ]
        .filter(Boolean)
        .join('\n');
    };
    const isMeant = await askFirst({
      title: t('medication.record_dose.too_early'),
      subtitle: `${name}\n${tooEarly.map(tell).join('\n\n')}`,
    });
    if (isMeant) tooEarly.forEach(({ last }) => accepted.current.add(last.id));
    return isMeant;
  };

  const askServices = useNewestFromServices(about.care_recipient_id ?? '');
  // Resolves to true only if nothing stands in the way; the first no ends it and the later
  // questions aren't put.
  return async (records) => {
    if (!(await askForTime())) return false;
    const getPlan = () => {
      const tasks = getRecipientTasks(getState(), about.care_recipient_id).filter(isMedicationTaskInstance);
      return tasks.filter(({ id }) => medications.some((one) => one.id === id)).map(describePlan);
    };
    // The plan's texts before the services are asked; within this function the name hides the set
    // of record ids. If a dose size goes from "1 tablet" to "2 tablets" during the wait, or a dose
    // disappears, the two lists differ and nothing is recorded.
    const known = getPlan();
    await askServices();
    // What has just changed is read first.
    return isEqual(getPlan(), known) && (await askWhetherMeant()) && askWhetherTooEarly(records);
  };
}
