import { useRef, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/analytics';
import { isRecipientPaperCareLogOnly } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { showGenericPopup } from '@/state/popup/popupActions';
import type { RootState } from '@/state/rootState';
import {
  attemptCheckIn,
  attemptCheckOut,
  promptCheckIn,
  validateDoubleUpVisit,
} from '@/state/visit/visitActions';
import { getWellbeingObservations, isNews2Only, isVisitReadonly } from '@/state/visit/visitSelectors';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import { isVisitPlanningEnabled } from '@/state/visits/visitsSelectors';
import { LinkButton } from '@/ui/LinkButton';
import { theme } from '@/ui/theme';
import { once } from '@/utils/once';
import {
  CareLogListItem,
  CheckInListItem,
  CheckOutListItem,
  MedicationListItem,
  News2ListItem,
  type OpenScreen,
  SbardListItem,
  TasksList,
} from './visitRows';

interface Props {
  visit: OngoingVisit;
  recipient: CareRecipientRecord;
  usesVisitCheckIn: boolean;
}

/** From check-in to check-out, numbered as they show. */
export function VisitSteps({ visit, recipient, usesVisitCheckIn }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { visitId, visitPlanId, checkIn, checkOut } = visit;
  const isReadonly = useSelector(isVisitReadonly);
  const observations = useSelector((state: RootState) => getWellbeingObservations(state));
  const recordsScoreOnly = useSelector((state: RootState) => isNews2Only(state, recipient.id));
  const isOnPaper = useSelector((state: RootState) => isRecipientPaperCareLogOnly(state, recipient.id));
  const isPlanned = useSelector((state: RootState) => isVisitPlanningEnabled(state, recipient.id));
  const seesTasks = useHasPermission(RecipientPermissionTemplate.TASKS_VIEW, recipient.id);
  const seesMedication = useHasPermission(RecipientPermissionTemplate.MEDICATION_VIEW, recipient.id);
  const mayExitPlan = useHasPermission(AgencyPermissions.VISIT_PLAN_EXIT);
  const reminded = useRef(new Set<string>());

  const ids = { visit_id: visitId, care_recipient_id: recipient.id };
  const handleCheckIn = () => {
    void AnalyticsService.trackV2('Check in to visit selected', ids);
    if (!checkIn?.is_complete) dispatch(attemptCheckIn(undefined, visitId));
  };
  const handleCheckOut = () => {
    void AnalyticsService.trackV2('Check out from visit selected', ids);
    if (isReadonly) {
      dispatch(promptCheckIn());
      return;
    }
    if (checkOut?.is_complete) return;
    dispatch(
      showGenericPopup({
        title: t('presence_verification.geolocation.confirm_check_out'),
        dismissText: t('global.cancel'),
        confirmText: t('presence_verification.geolocation.confirmed_check_out'),
        dismissOnTouchOutside: true,
        onConfirm: once(() => dispatch(attemptCheckOut(undefined, visitId))),
      }),
    );
  };
  const openWhenCheckedIn = (name: string, params?: Record<string, unknown>) => () => {
    if (isReadonly) dispatch(promptCheckIn());
    else NavigationService.navigate(name, params);
  };
  /** Two carers could do the same work: the first time each screen is opened, they are reminded to agree. */
  const openWithDoubleUpConfirmation: OpenScreen = (name, params) => {
    if (reminded.current.has(name)) {
      NavigationService.navigate(name, params);
      return;
    }
    reminded.current.add(name);
    dispatch(validateDoubleUpVisit(visitId, name, params));
  };

  const hasReport = !isOnPaper && !recordsScoreOnly;
  const hasMedication = seesMedication && !recipient.self_administer && !(isPlanned && visitPlanId);
  const opening = { visit, open: openWithDoubleUpConfirmation };
  const client = { careRecipient: recipient };
  const steps: [isShown: boolean | undefined, draw: (number: number) => ReactElement][] = [
    [
      usesVisitCheckIn,
      (number) => (
        <CheckInListItem
          key="check in"
          number={number}
          checkIn={checkIn?.is_complete ? checkIn.event : undefined}
          onPress={handleCheckIn}
        />
      ),
    ],
    [hasReport && seesTasks, (number) => <TasksList key="tasks" number={number} {...opening} />],
    [
      hasReport && hasMedication,
      (number) => <MedicationListItem key="medication" number={number} {...opening} />,
    ],
    [
      hasReport,
      (number) => (
        <CareLogListItem
          key="care log"
          number={number}
          observations={observations}
          disabled={isReadonly}
          onPress={openWhenCheckedIn(MainStackScreen.WELLBEING_REPORT)}
        />
      ),
    ],
    [
      recordsScoreOnly,
      (number) => (
        <News2ListItem
          key="news2"
          number={number}
          onPress={openWhenCheckedIn(MainStackScreen.NEWS2, client)}
        />
      ),
    ],
    [
      recordsScoreOnly,
      (number) => (
        <SbardListItem
          key="sbard"
          number={number}
          onPress={openWhenCheckedIn(MainStackScreen.SBARD, client)}
        />
      ),
    ],
    [
      usesVisitCheckIn,
      (number) => (
        <CheckOutListItem
          key="check out"
          number={number}
          checkOut={checkOut?.is_complete ? checkOut.event : undefined}
          disabled={isReadonly}
          onPress={handleCheckOut}
        />
      ),
    ],
  ];
  const canExitPlan =
    mayExitPlan && visitPlanId && visitPlanId !== visitId && checkIn?.is_complete && !checkOut?.is_complete;

  return (
    <>
      {steps.filter(([isShown]) => isShown).map(([, draw], index) => draw(index + 1))}
      {canExitPlan ? (
        <LinkButton
          noUnderline
          text="Checked into the wrong visit plan?"
          accessibilityLabel="Unselect visit plan"
          style={styles.exitPlan}
          clickHandler={() =>
            void NavigationService.navigate(MainStackScreen.UNSELECT_VISIT_PLAN, {
              careRecipientId: recipient.id,
              visitId,
              visitPlanId,
            })
          }
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ exitPlan: { marginTop: theme.space.med } });
