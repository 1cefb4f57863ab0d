/*
 * Decides whether the records of a dose may go out, and asks the carer where that is in doubt.
 * Somebody else's new record is considered first, then a dose planned for another time, then one
 * that comes too early; the first that applies is the only one asked about. The effect and the
 * returned function share the id of the confirmed record, so an answer given early still counts on
 * submitting.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { wasGiven } from '@/domain/medication';
import type { RecordedDose } from '@/domain/recentDoses';
import { describeMaximumDose, describeMinimumInterval, describeNextDose } from '@/i18n/texts/doseIntervals';
import { plannedDayAndTimeOf } from '@/i18n/texts/plannedTimes';
import { useAskFirst } from '../useAskFirst';
import { NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import type { RootState } from '@/state/rootState';
import { findWhetherTooEarly } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import type { Observation } from '@/state/visit/visitActions';
import { isDoseOfOtherTime } from '@/state/visits/visitPlanSelectors';
import { describeRecord } from '../describeRecord';
import { useNewRecord } from '../useNewRecord';
import { useDose } from './doseContext';
import { useOriginMedicationScreen } from './useOriginMedicationScreen';

/**
 * Gives the one question that may have to be answered before a dose is recorded. Where somebody else records it while this
 * carer still does, that is asked at once: whoever has not given it yet must not, and whoever has needs the record.
 */
export function useAskAboutDose(): (records: readonly Observation[]) => Promise<boolean> {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const askFirst = useAskFirst();
  const { name, medicine, medications, about } = useDose();
  const getOrigin = useOriginMedicationScreen(about.care_recipient_id ?? '');
  const news = useNewRecord(medications);

  // Holds an id and not a mere yes, so a further record by somebody else is asked about anew.
  const answered = useRef<string>(undefined);
  const askWhetherAgain = async (record: RecordedDose) => {
    const isMeant = await askFirst({
      title: t('medication.taken_details.readminister'),
      subtitle: `${name}\n${describeRecord(record)}`,
      confirmText: t('medication.taken_details.confirm_readminister'),
      dismissText: t('medication.taken_details.cancel_readminister'),
    });
    if (isMeant) answered.current = record.id;
    else {
      // Whoever declines is taken back to where the recording began, without also being asked
      // about an unsaved note.
      const [screen, params] = getOrigin();
      closeWithoutAsking(() => void NavigationService.navigate(screen, params));
    }
    return isMeant;
  };
  const newsId = news?.id;
  // Reads the latest record and texts while the effect depends on the id alone. The same record
  // arriving as a new object therefore does not ask twice.
  const askAtOnce = useEffectEvent(() => news && void askWhetherAgain(news));
  useEffect(() => {
    if (newsId) askAtOnce();
  }, [newsId]);

  return async (records) => {
    // A confirmed record answers true here, and the checks below are skipped.
    if (news) return news.id === answered.current || askWhetherAgain(news);
    const state = getState();
    // The first medicine stands for the whole pack in the checks that follow.
    const [dose] = medications;
    if (dose && isDoseOfOtherTime(state, dose))
      return askFirst({
        title: t('medication.record_dose.other_time'),
        subtitle: `${medicine}\n${plannedDayAndTimeOf(dose)}`,
      });
    // Intervals matter only if something was given, so a refusal passes without a question.
    const tooEarly =
      dose &&
      records.some(wasGiven) &&
      findWhetherTooEarly(dose, getRecipientTasks(state, about.care_recipient_id));
    if (!tooEarly) return true;
    // A medicine may have only one of these limits, and the empty text of the other would leave a
    // blank line.
    const limits = [describeMinimumInterval(dose), describeMaximumDose(dose)].filter(Boolean);
    return askFirst({
      title: t('medication.record_dose.too_early'),
      subtitle: [name, describeRecord(tooEarly.last), ...limits, describeNextDose(tooEarly.next)].join('\n'),
    });
  };
}
