/*
 * Draws the steps of a visit as numbered rows and decides what a press on each one does. The
 * caller supplies the steps, and a table keyed by step name turns each into its row. Presses go
 * one of three ways: check-in and check-out dispatch visit actions, care log, NEWS2 and SBARD ask
 * for a check-in first while the visit is read-only, and tasks and medication pass through a
 * double-up check the first time. A check-out that is proved but not complete is taken up again
 * whenever the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { nameVisit } from '@/state/visit/plannedTimesSelectors';
import {
  attemptCheckIn,
  attemptCheckOut,
  promptCheckIn,
  validateDoubleUpVisit,
} from '@/state/visit/visitActions';
import { isVisitReadonly } from '@/state/visit/visitSelectors';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { theme } from '@/ui/theme';
import { useAskToFinish } from './useAskToFinish';
import { nextStepOf, type VisitStep } from './useVisitSteps';
import {
  CareLogListItem,
  CheckInListItem,
  CheckOutListItem,
  MedicationListItem,
  News2ListItem,
  type OpenScreen,
  SbardListItem,
  type StepRow,
  TasksList,
} from './visitRows';

interface Props {
  visit: OngoingVisit;
  recipient: CareRecipientRecord;
  steps: readonly VisitStep[];
  onStepLayout(name: VisitStep['name'], layout: LayoutRectangle): void;
}

/** From check-in to check-out, numbered as they show. */
export function VisitSteps({ visit, recipient, steps, onStepLayout }: Props) {
  const { t } = useTranslation();
  // getState is used where a value matters at the moment of a press, as with the visit's name in
  // the check-out question, so the component need not render again when it changes.
  const { dispatch, getState } = useStore<RootState>();
  const { isWaiting, askToFinish } = useAskToFinish(visit);
  const { visitId, visitPlanId, checkIn, checkOut } = visit;
  const isReadonly = useSelector(isVisitReadonly);
  const mayExitPlan = useHasPermission(AgencyPermissions.VISIT_PLAN_EXIT);
  // Names of screens already opened from here. A ref survives renders without causing any, and a
  // new mount starts with an empty set, so the reminder returns then.
  const reminded = useRef(new Set<string>());

  // Until the carer says why, or goes back, that question is what the visit shows.
  const lacksReason = useIsFocused() && !!checkOut?.is_proved && !checkOut.is_complete;
  // Fires when lacksReason turns true, not on each render while it stays so. Leaving the screen
  // makes it false through the focus check, so coming back dispatches the check-out again.
  useEffect(() => {
    if (lacksReason) dispatch(attemptCheckOut(undefined, visitId));
  }, [lacksReason, dispatch, visitId]);

  const ids = { visit_id: visitId, care_recipient_id: recipient.id };
  // The press is tracked even after check-in, but a completed check-in is not attempted a second
  // time.
  const handleCheckIn = () => {
    void AnalyticsService.trackV2('Check in to visit selected', ids);
    if (!checkIn?.is_complete) dispatch(attemptCheckIn(undefined, visitId));
  };
  // The order of the guards matters: a read-only visit leads to the check-in prompt before
  // anything else, and a finished or waiting check-out ends here without a question.
  const handleCheckOut = () => {
    void AnalyticsService.trackV2('Check out from visit selected', ids);
    if (isReadonly) {
      dispatch(promptCheckIn());
      return;
    }
    if (checkOut?.is_complete || isWaiting) return;
    const question = {
      title: t('presence_verification.geolocation.confirm_check_out'),
      subtitle: nameVisit(getState(), visit),
      confirmText: t('presence_verification.geolocation.confirmed_check_out'),
    };
    // The check-out is handed over as a callback and not dispatched here, so it depends on the
    // answer to the question.
    askToFinish(question, () => dispatch(attemptCheckOut(undefined, visitId)));
  };
  // Takes a destination and returns the press handler. Whether the visit is read-only comes from
  // the latest render, so the rows get a new handler once the check-in changes that.
  const openWhenCheckedIn =
    (...[name, params]: Destination) =>
    () => {
      if (isReadonly) dispatch(promptCheckIn());
      else NavigationService.navigate(name, params);
    };
  /** Two carers could do the same work: the first time each screen is opened, they are reminded to agree. */
  const openWithDoubleUpConfirmation: OpenScreen = (...destination) => {
    // The screen's name alone is the key, without its parameters. A second item that leads to the
    // same screen with other parameters therefore opens at once.
    const [name, params] = destination;
    if (reminded.current.has(name)) {
      NavigationService.navigate(name, params);
      return;
    }
    // Noted before the check is dispatched, so the next press goes straight to the screen whatever
    // came of the first. The destination travels with the action, as this function does not
    // navigate in that case.
    reminded.current.add(name);
    dispatch(validateDoubleUpVisit(visitId, ...destination));
  };

  const opening = { visit, open: openWithDoubleUpConfirmation };
  const client = { careRecipientId: recipient.id };
  // The Record type demands an entry for each step name, so a new kind of step fails to compile
  // until it has a row here. The check-in and check-out rows receive their event only once it is
  // complete.
  const draw: Record<VisitStep['name'], (row: StepRow) => ReactElement> = {
    'check in': (row) => (
      <CheckInListItem
        {...row}
        checkIn={checkIn?.is_complete ? checkIn.event : undefined}
        onPress={handleCheckIn}
      />
    ),
    tasks: (row) => <TasksList {...row} {...opening} />,
    medication: (row) => <MedicationListItem {...row} {...opening} />,
    'care log': (row) => (
      <CareLogListItem
        {...row}
        isQuiet={isReadonly}
        onPress={openWhenCheckedIn(MainStackScreen.WELLBEING_REPORT)}
      />
    ),
    news2: (row) => <News2ListItem {...row} onPress={openWhenCheckedIn(MainStackScreen.NEWS2, client)} />,
    sbard: (row) => <SbardListItem {...row} onPress={openWhenCheckedIn(MainStackScreen.SBARD, client)} />,
    'check out': (row) => (
      <CheckOutListItem
        {...row}
        checkOut={checkOut?.is_complete ? checkOut.event : undefined}
        isQuiet={isReadonly}
        isWaiting={isWaiting}
        onPress={handleCheckOut}
      />
    ),
  };
  // Compared by name below, which works as long as a name occurs once in steps. The names also
  // serve as React keys. Numbers come from the position: with check-in, tasks and check-out the
  // last is 3, and without tasks it is 2.
  const next = nextStepOf(steps);
  // The way out of a plan is offered between a completed check-in and a completed check-out, and
  // only for a visit with an id apart from its plan's. Where visitPlanId equals visitId, the link
  // stays away. The result may be a string or undefined, so use it as a condition and don't render
  // it.
  const canExitPlan =
    mayExitPlan && visitPlanId && visitPlanId !== visitId && checkIn?.is_complete && !checkOut?.is_complete;

  return (
    <>
      {steps.map(({ name, status }, index) => (
        <View key={name} onLayout={({ nativeEvent }) => onStepLayout(name, nativeEvent.layout)}>
          {draw[name]({ number: index + 1, isNext: name === next, isDone: status === 'done' })}
        </View>
      ))}
      {canExitPlan ? (
        <LinkButton
          text={t('visit_start.wrong_plan')}
          accessibilityLabel={t('spoken.unselect_plan')}
          style={styles.wayOut}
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

const styles = StyleSheet.create({ wayOut: { alignSelf: 'center', marginVertical: theme.space.xs } });
