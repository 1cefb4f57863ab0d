/*
 * Decides whether a visit may be started under the agency the carer currently works for. True lets
 * the start go on; false ends this attempt, in some cases with a popup that explains why or offers
 * the switch. Every outcome but a plain match is either reported as an error or tracked, with the
 * ids of the visit attached.
 */
import { put, select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { isNetworkAvailable } from '../app/appSelectors';
import { selectAgency } from '../oAuth/oAuthActions';
import { showGenericPopup } from '../popup/popupActions';
import { getAgency, getCurrentUserAgencyId } from '../user/userSelectors';
import { getScheduledVisit } from '../visits/visitsSelectors';
import type { StartAttempt } from './startVisitTypes';

/** A visit of another agency can be seen in the list, but only be started after a switch to that agency. */
export function* isVisitInCurrentAgencyOrAct(attempt: StartAttempt) {
  const { visitId, careRecipientId, careGiverId, visitPlanId } = attempt;
  // An attempt without a planned visit has no agency to compare, so it passes.
  if (!visitId) return true;
  const context = {
    visit_id: visitId,
    care_recipient_id: careRecipientId,
    caregiver_id: careGiverId,
    visit_plan_id: visitPlanId,
  };
  const scheduledVisit = yield* select(getScheduledVisit, visitId);
  // A visit missing from the state is reported but does not keep the carer from starting.
  if (!scheduledVisit) {
    captureException(new Error('isVisitInCurrentAgencyOrAct: could not find scheduled visit'), context);
    return true;
  }
  const agency_id = yield* select(getCurrentUserAgencyId);
  const both = { ...context, agency_id, new_agency_id: scheduledVisit.agency_id };
  // Here the check fails closed: without a current agency, or without the other one in the state,
  // no switch can be offered, and the carer sees no popup from this saga.
  if (!agency_id) {
    captureException(new Error('No agency ID could be found in the state'), both);
    return false;
  }
  if (agency_id === scheduledVisit.agency_id) return true;
  const agency = yield* select(getAgency, scheduledVisit.agency_id);
  if (!agency) {
    captureException(new Error('Agency to switch to could not be found in the state'), both);
    return false;
  }

  // The switch is offered online only; offline the popup has a single button and changes nothing.
  if (!(yield* select(isNetworkAvailable))) {
    void AnalyticsService.track('Visit in another agency - prompt user to come online', both);
    yield* put(
      showGenericPopup({
        title: i18n.t('visit_start.unable_to_switch'),
        subtitle: i18n.t('visit_start.reconnect_to_the_internet'),
        confirmText: i18n.t('visit_start.ok'),
        dismissText: null,
        dismissOnTouchOutside: true,
      }),
    );
    return false;
  }
  void AnalyticsService.track('Visit in another agency - prompt user to switch agency', both);
  yield* put(
    showGenericPopup({
      title: i18n.t('visit_start.visit_in_a_different_agency'),
      subtitle: i18n.t('visit_start.you_need_to_switch_agency', { newAgencyName: agency.name }),
      confirmText: i18n.t('visit_start.switch_agency'),
      dismissText: i18n.t('visit_start.cancel'),
      dismissOnTouchOutside: true,
      onDismiss: () => void AnalyticsService.track('Visit in another agency - cancel'),
      // Confirming switches the agency and no more. The attempt is not dispatched again from here,
      // which is why the saga returns false even when the carer agrees.
      onConfirm: (dispatch) => {
        void AnalyticsService.track('Visit in another agency - switch agency');
        dispatch(selectAgency(agency));
      },
    }),
  );
  return false;
}
