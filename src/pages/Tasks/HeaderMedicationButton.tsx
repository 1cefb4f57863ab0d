/*
 * A header button that opens the medication page of a client on its as-needed tab, with the number
 * of medicines to be found there. The number is worked out from the tasks in the store: they are
 * grouped by session, the as-needed group is taken, and inactive doses are left out before
 * counting.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { MedicationTab } from '@/domain/medication';
import { omitInactivePRN } from '@/domain/medicationOutcomes';
import { countMedications } from '@/domain/medicationTimeSlots';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getRecipientMedicationTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks, isWholeDayKnown } from '@/state/tasks/tasksSelectors';
import { HeaderNextButton } from '@/ui/header/HeaderNextButton';

/** Leads to what the client may take as needed; a visit's plan doesn't list it. */
export function HeaderMedicationButton({ careRecipientId }: { careRecipientId: string }) {
  const { t } = useTranslation();
  const recipient = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  // The selector returns a plain number or `undefined`, so the objects built on the way cause no
  // extra renders.
  const count = useSelector((state: RootState) => {
    // `undefined` stands for "not known yet", unlike 0, which is shown as "(0)".
    if (!recipient || !isWholeDayKnown(state, careRecipientId)) return undefined;
    const tasks = getRecipientTasks(state, careRecipientId);
    const { PRN } = getRecipientMedicationTasksGroupedBySession(state, careRecipientId, tasks);
    return countMedications(PRN, (doses) => doses.filter(omitInactivePRN(recipient)));
  });
  // This must stay below the hooks, which have to run in the same order on each render. Clients
  // who take their medication themselves get no button.
  if (!recipient || recipient.self_administer) return null;
  const name = t('medication.today.as_needed_other');
  return (
    <HeaderNextButton
      text={count === undefined ? name : `${name} (${count})`}
      accessibilityLabel={t('spoken.view_as_needed')}
      onPress={() =>
        void NavigationService.navigate(MainStackScreen.TODAYS_MEDICATION, {
          recipientId: careRecipientId,
          initialTab: MedicationTab.PRN,
        })
      }
    />
  );
}
