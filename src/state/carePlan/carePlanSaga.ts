/*
 * Downloads a client's care plan in three requests, joins the answers into one record and stores
 * it. If any step fails, the plan held so far stays and the error is reported.
 */
import { i18n } from '@/i18n/i18n';
import { call, put } from 'typed-redux-saga';
import { readCarePlan, type RiskAssessment, type TaskSchedule } from '@/domain/carePlan';
import { fetchList } from '@/services/requests/fetchList';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { reportError } from '../errorStore/errorStoreActions';
import { takeLatestWhileOnline } from '../watchers';
import { getCarePlanError, getCarePlanSuccess, types } from './carePlanActions';

function* getCarePlan({ careRecipientId }: ActionOf<'GET_CARE_PLAN'>) {
  try {
    const path = buildPath`/resident/${careRecipientId}`;
    // Nothing is stored until all three answers are in, so a plan never appears without its risks
    // or schedules.
    const plan = yield* call(fetchRecord<Record<string, unknown>>, `${path}/care-plan`);
    const risks = yield* call(fetchList<RiskAssessment>, `${path}/risk-assessments`);
    const schedules = yield* call(fetchList<TaskSchedule>, `${path}/task-schedules?status=active`);
    const carePlan = readCarePlan(plan, risks, schedules);
    yield* put(getCarePlanSuccess({ carePlan, careRecipientId }));
  } catch (error) {
    yield* put(getCarePlanError(careRecipientId));
    yield* put(reportError(error, { message: i18n.t('care_plan.beta_care_plan.not_loaded') }));
  }
}

/**
 * Keyed by client, so a request for one leaves another's running. The third argument makes the
 * failure action used without a connection, which reports no error.
 */
export function* carePlanSaga() {
  yield* takeLatestWhileOnline(
    types.GET_CARE_PLAN,
    traceSaga('getCarePlan', getCarePlan),
    ({ careRecipientId }) => getCarePlanError(careRecipientId),
    ({ careRecipientId }) => careRecipientId,
  );
}
