import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { doseWasRecorded, MedicationScheduleType } from '@/domain/medication';
import type { MedicationEvent, MedicationTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { formatAdministrationTime } from '@/i18n/texts/administrationTimes';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import type { RootState } from '@/state/rootState';
import { getMedicationScheduleHistory } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { useDose } from './doseContext';
import { useOriginMedicationScreen } from './useOriginMedicationScreen';

/** What became of the dose; of an as-needed medicine, of all its latest doses. */
const getRecords = (medicine: MedicationTaskInstance, tasks: readonly TaskInstance[]): MedicationEvent[] =>
  (medicine.type === MedicationScheduleType.PRN
    ? getMedicationScheduleHistory(medicine, tasks)
    : tasks.filter(isMedicationTaskInstance).flatMap((dose) => (dose.id === medicine.id ? dose.events : []))
  ).filter(doseWasRecorded);

/**
 * On a weak signal the news that somebody else has given the dose, or that the office has stopped it, may only come while
 * this carer records it. Whoever has not given it yet must not, and whoever has needs the record.
 */
export function useDoseNews() {
  const { t } = useTranslation();
  const ask = useAsk();
  const { name, medications, about } = useDose();
  const getOrigin = useOriginMedicationScreen(about.care_recipient_id ?? '');
  const me = useSelector(getOngoingVisit)?.careGiverId;
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, about.care_recipient_id));
  const records = medications.flatMap((medication) => getRecords(medication, tasks));
  const [known] = useState(() => new Set(records.map(({ id }) => id)));
  const news = records.filter(({ id, caregiver_id }) => !known.has(id) && caregiver_id !== me).at(-1);

  const tellOfDose = useEffectEvent(() => {
    if (!news) return;
    const outcome = getMedicationLabelWithIcon(news.event_type)?.label;
    ask({
      title: t('medication.taken_details.readminister'),
      subtitle: `${name}\n${[outcome, formatAdministrationTime(news)].filter(Boolean).join(', ')}`,
      confirmText: t('medication.taken_details.confirm_readminister'),
      dismissText: t('medication.taken_details.cancel_readminister'),
      isHarmful: true,
      onDismiss: () => {
        const [screen, params] = getOrigin();
        closeWithoutAsking(() => void NavigationService.navigate(screen, params));
      },
    });
  });
  const newsId = news?.id;
  useEffect(() => {
    if (newsId) tellOfDose();
  }, [newsId]);

  const arePlanned = tasks.some((task) => medications.some(({ id }) => id === task.id));
  const [werePlanned] = useState(arePlanned);
  const tellOfStop = useEffectEvent(() =>
    ask({
      title: t('medication.medication_details.stopped_title'),
      subtitle: `${name}\n${t('medication.medication_details.stopped_help')}`,
      confirmText: t('global.ok'),
      dismissText: null,
    }),
  );
  const areStopped = werePlanned && !arePlanned;
  useEffect(() => {
    if (areStopped) tellOfStop();
  }, [areStopped]);
}
