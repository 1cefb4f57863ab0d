/*
 * Shows what is in progress and leads the carer to it. A visit whose client was unlinked takes
 * over the whole bar and can only be submitted. Otherwise a lone visit or shift opens at once,
 * while several activities go through a popup whose choice is kept in local state until it is
 * confirmed. Visits are opened by an action to the store, shifts by navigation.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import type { ScheduledShift } from '@/domain/shifts';
import type { TranslationKey } from '@/i18n/i18n';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { isAnythingEntered } from '@/services/phone/openForms';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { showGenericPopup } from '@/state/popup/popupActions';
import { questionToLeave } from '@/state/popup/popupSteps';
import type { RootState } from '@/state/rootState';
import { getInProgressShift } from '@/state/shifts/shiftsSelectors';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import {
  type EnrichedOngoingVisit,
  getEnrichedOngoingVisits,
  timesOf,
} from '@/state/visit/enrichedVisitsSelectors';
import { nameEnd } from '@/state/visit/plannedTimesSelectors';
import {
  findStartedOngoingVisitWithUnlinkedClient,
  getCareRecipientsForAllStartedOngoingVisits,
} from '@/state/visit/startedVisitsSelectors';
import { continueVisit, forceAutomaticVisitSubmission } from '@/state/visit/visitActions';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { Popup } from '@/ui/popups/Popup';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/timing/useToday';
import { ActivityPickerPopup } from './ActivityPickerPopup';
import { Banner } from './Banner';

/**
 * Shared by both forms of the banner, of which at most one is rendered.
 */
const testID = 'in-progress-activities-banner';

/**
 * No visits means that there is a shift, since the banner isn't rendered without either; hasShift
 * needs no check there. Two visits and a shift give 'one_shift_and_x_visits_in_progress'.
 */
const textFor = (visitCount: number, hasShift: boolean): TranslationKey => {
  if (visitCount === 0) return 'in_progress_visits_banner.one_shift_in_progress';
  if (visitCount === 1) {
    return hasShift
      ? 'in_progress_visits_banner.one_shift_and_one_visit_in_progress'
      : 'in_progress_visits_banner.one_visit_in_progress';
  }
  return hasShift
    ? 'in_progress_visits_banner.one_shift_and_x_visits_in_progress'
    : 'in_progress_visits_banner.x_visits_in_progress';
};

/**
 * One visit gives 'visit', two with a shift give 'shift + visits'. A count of 0 would also read as
 * 'visit', so press() deals with a lone shift before it calls this.
 */
const workTypeFor = (visitCount: number, hasShift: boolean) => {
  const visits = visitCount > 1 ? 'visits' : 'visit';
  return hasShift ? `shift + ${visits}` : visits;
};

const trackOpening = (properties: Record<string, unknown>) =>
  void AnalyticsService.trackV2('In progress banner opened', properties);

/** What is in progress, and the way to each of it. */
export function InProgressActivitiesBanner() {
  const visits = useSelector(getEnrichedOngoingVisits);
  const shift = useSelector(getInProgressShift);
  const unlinked = useSelector(findStartedOngoingVisitWithUnlinkedClient);
  // Comes before the other activities, which can't be reached from this bar until the unlinked
  // visit is gone.
  if (unlinked) return <UnlinkedClientBanner visit={unlinked} />;
  return visits.length || shift ? <ActivitiesBanner visits={visits} shift={shift} /> : null;
}

/** The carer can't open the visit any more, but has to hand in its report. */
function UnlinkedClientBanner({ visit }: { visit: OngoingVisit }) {
  const { t } = useTranslation();
  // The store itself is needed because press() reads the state at the moment of the press, not
  // that of the last render.
  const { dispatch, getState } = useStore<RootState>();
  const isConnected = useSelector(isNetworkAvailable);
  const end = useSelector((state: RootState) => nameEnd(state, visit));
  const submit = () => {
    const { visitId, careRecipientId } = visit;
    void AnalyticsService.track('Force Submit Visit - Report Submission', {
      visits_id: visitId,
      care_recipient_id: careRecipientId,
      offline: !isConnected,
    });
    const reason = AutomaticVisitSubmissionReason.USER_UNLINKED_FROM_CARE_RECIPIENT;
    // The id is passed along because the unlinked visit may be a parked one, not the active one.
    dispatch(forceAutomaticVisitSubmission(reason, visitId));
  };
  const press = () => {
    // Submitting leaves the page, so anything entered in an open form brings up a question first,
    // which gets submit as the step to go on with.
    if (isAnythingEntered()) dispatch(showGenericPopup(questionToLeave(getState(), submit)));
    else submit();
  };
  return (
    <Banner
      testID={testID}
      text={t('in_progress_visits_banner.client_unlinked')}
      detail={end}
      isUrgent
      onPress={press}
    />
  );
}

function openShift({ id, name }: ScheduledShift) {
  NavigationService.navigate(MainStackScreen.SHIFT_DETAILS, { shiftId: id, shiftName: name });
}

function ActivitiesBanner({ visits, shift }: { visits: EnrichedOngoingVisit[]; shift?: ScheduledShift }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const activeVisitId = useSelector(getOngoingVisitId);
  const recipients = useSelector(getCareRecipientsForAllStartedOngoingVisits);
  const [isPicking, setIsPicking] = useState(false);
  // Undefined as long as no row is chosen, which keeps the confirm button disabled.
  const [chosenId, setChosenId] = useState<string>();

  const openVisit = (visitId?: string) => {
    const visit = visits.find(({ id }) => id === visitId);
    // Covers both a visit that is no longer in the list, for instance because it ended while the
    // popup was open, and one without a caregiver. The carer sees a message, and the context of
    // the report tells the two cases apart.
    if (!visit?.caregiverId) {
      dispatch(showSnackbar({ message: t('multi_visit_check_in.visit.error') }));
      const context = { visit: visitId, caregiver: visit?.caregiverId };
      captureException(new Error('Visit or caregiver not found'), context);
      return;
    }
    const { id, careRecipientId, caregiverId } = visit;
    // The action spells the key careGiverId, the enriched visit caregiverId, hence the renaming.
    dispatch(continueVisit({ careRecipientId, careGiverId: caregiverId, visitId: id }));
  };

  const press = () => {
    // The first of the visits; it is the only one just where the length is checked as well.
    // Undefined here means that there are none.
    const [onlyVisit] = visits;
    const visit_ids = visits.map(({ id }) => id);
    if (shift && !onlyVisit) {
      trackOpening({ work_type: 'shift', shift_id: shift.id });
      openShift(shift);
      return;
    }
    const work_type = workTypeFor(visits.length, !!shift);
    // Spreading an undefined shift adds nothing, so shift_id is absent rather than empty.
    trackOpening({ work_type, visit_ids, ...(shift && { shift_id: shift.id }) });
    // One visit with a shift is already a choice of two and goes on to the picker.
    if (visits.length === 1 && !shift) {
      openVisit(onlyVisit?.id);
      return;
    }
    // Drops what was touched before a cancel. The active id is looked up in the list, not taken as
    // it is: if it has no row there, nothing is chosen and the carer has to pick.
    setChosenId(visit_ids.find((id) => id === activeVisitId));
    setIsPicking(true);
  };

  // The times name the day as seen from today.
  useToday();
  // Times are shown for a single visit, also beside a shift; with two or more it would be unclear
  // whose they are.
  const onlyVisit = visits.length === 1 ? visits[0] : undefined;
  const times = onlyVisit && timesOf(onlyVisit);
  const confirm = () => {
    setIsPicking(false);
    // chosenId may belong to either kind, so it is compared with the shift first and taken for a
    // visit otherwise.
    if (shift && chosenId === shift.id) openShift(shift);
    else openVisit(chosenId);
  };

  return (
    <>
      <Banner
        testID={testID}
        text={t(textFor(visits.length, !!shift), { numberOfOngoingVisits: visits.length })}
        content={
          recipients.length ? (
            <View aria-hidden style={styles.pictures}>
              {recipients.map((recipient, index) => (
                <PersonPicture
                  key={visits[index]?.id ?? index}
                  person={recipient}
                  size={pictureSize}
                  style={[styles.picture, index > 0 && styles.overlapping]}
                />
              ))}
            </View>
          ) : null
        }
        detail={times && tellPlannedTimes(times)}
        onPress={press}
      />
      <Popup
        show={isPicking}
        title={t(shift ? 'multi_visit_check_in.select_visit_or_shift' : 'multi_visit_check_in.select_client')}
        confirmText={t('multi_visit_check_in.select')}
        dismissText={t('multi_visit_check_in.cancel')}
        disableConfirmButton={!chosenId}
        onConfirm={confirm}
        onDismiss={() => setIsPicking(false)}
        dismissOnTouchOutside
      >
        <ActivityPickerPopup
          visits={visits}
          inProgressShift={shift}
          chosenId={chosenId}
          onSelect={setChosenId}
        />
      </Popup>
    </>
  );
}

const pictureSize = 36;

/**
 * The negative margin slides each picture after the first over the one before it, and the white
 * border keeps them apart.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row' },
  picture: { borderWidth: theme.borderWidths.default, borderColor: theme.colors.white },
  overlapping: { marginLeft: -theme.space.sm },
});
