/*
 * Runs the care plan saga and the store on a test phone against a sandbox service, and checks
 * which plans the phone holds after downloads, failures, logins, logout and the passing of time.
 * Each test dispatches actions, waits for the entry to stop loading and then looks at the state.
 * Sandbox rules make a path fail or hold its answer back until `release`.
 */
import { composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import stateStorage from '@/services/disk/stateStorage';
import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { getCareRecipientRotaSuccess } from '../careRecipientRota/careRecipientRotaActions';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { reportError } from '../errorStore/errorStoreActions';
import { loginSuccess, logout } from '../user/userActions';
import { getCarePlan, types } from './carePlanActions';
import { carePlanSaga } from './carePlanSaga';
import { getCarePlanByCareRecipientId, noCarePlan } from './carePlanSelectors';

const sandbox = sandboxForTests();
let phone: TestPhone;
let ivy: string;
let edith: string;

beforeEach(async () => {
  await sandbox.reset('day');
  phone = await openSignedIn(sandbox, carePlanSaga);
  const clients = Object.values((await sandbox.world()).recipients);
  // The `!` relies on the 'day' world having clients with these first names.
  const idOf = (name: string) => clients.find(({ record }) => record.firstname === name)!.record.id;
  [ivy, edith] = [idOf('Ivy'), idOf('Edith')];
  phone.connect(true);
});

// Answers still held, as at the end of the week test, are let go before the phone is killed; the
// real clock returns for the next test.
afterEach(async () => {
  await sandbox.release();
  phone.kill();
  jest.useRealTimers();
});

const entry = (id = ivy) => getCarePlanByCareRecipientId(id)(phone.state);
const settled = (id = ivy) => phone.until(() => !entry(id).loading);
const fetchPlan = (id = ivy) => {
  // The reducer marks the entry as loading during the dispatch, so `settled` does not see the
  // state from before the request.
  phone.dispatch(getCarePlan(id));
  return settled(id);
};

test('a plan goes with the right to read it, once the services have said so', async () => {
  await fetchPlan();
  await fetchPlan(edith);
  // This identity has no `permissions` at all, which must not be taken for an empty set of rights:
  // both plans stay.
  const identity = { user: { id: 'me' } };
  phone.dispatch(loginSuccess({ identity }));
  expect(Object.keys(phone.state.carePlan)).toEqual(expect.arrayContaining([ivy, edith]));
  const permissions = [composePermission(RecipientPermissionTemplate.CARE_PLAN_VIEW, edith)];
  phone.dispatch(loginSuccess({ identity: { ...identity, permissions } }));
  expect(entry()).toEqual(noCarePlan);
  expect(entry(edith).carePlan).toBeDefined();
});

test('a plan is put together from three answers, and holds only what a phone can show', async () => {
  const file = (mime_type: string) => ({ care_plan_item_id: mime_type, filename: 'a file', mime_type });
  // Within this test the name hides the imported action types.
  const types = ['image/png', 'IMAGE/PNG', 'APPLICATION/PDF', 'text/plain'];
  const carePlan = {
    history: ['old'],
    task_schedules: ['old'],
    aims: 'To stay at home',
    files: types.map(file),
  };
  // The 'old' schedules must give way to the two from the separate schedules request.
  await sandbox.change({ recipients: { [ivy]: { carePlan } } } as never);
  expect(entry()).toEqual(noCarePlan);
  await fetchPlan();
  const { carePlan: plan } = entry();
  expect(plan).toMatchObject({
    aims: 'To stay at home',
    risk_assessments: [{}, {}],
    task_schedules: [{}, {}],
  });
  expect(plan).not.toHaveProperty('history');
  // Of the four files, the lower-case PNG and the upper-case PDF remain; the upper-case PNG and
  // the plain text are dropped.
  expect(plan!.files.map(({ mime_type }) => mime_type)).toEqual(['image/png', 'APPLICATION/PDF']);
});

test('what was fetched once stays when it can not be had again', async () => {
  await fetchPlan();
  const known = entry();
  await sandbox.rule({ path: '/risk-assessments', status: 500 });
  await fetchPlan();
  expect(entry()).toEqual({ ...known, error: true });
  // The requests run one after another, so the failing risk assessments stop the second round
  // before its schedules; the one request counted is from the first round.
  expect(await sandbox.requests('/task-schedules')).toHaveLength(1);
  expect(phone.count(reportError.type)).toBe(1);

  phone.connect(false);
  await fetchPlan();
  // Offline, the entry gets its error flag from the watcher's failure action, not from the saga's
  // `catch`, so the count of reported errors stays at 1.
  expect(entry()).toEqual({ ...known, error: true });
  expect(phone.count(reportError.type)).toBe(1);
});

test('plans of several clients come side by side, and none after the carer has left', async () => {
  // Both requests are under way at once, so neither client's may cancel the other's.
  await sandbox.rule({ path: '/care-plan', hold: true });
  [ivy, edith].forEach((id) => phone.dispatch(getCarePlan(id)));
  await sandbox.release();
  await Promise.all([settled(ivy), settled(edith)]);
  expect([entry(ivy), entry(edith)]).toEqual(
    [ivy, edith].map(() => expect.objectContaining({ error: false })),
  );

  await sandbox.rule({ path: '/care-plan', hold: true });
  phone.dispatch(getCarePlan(ivy));
  phone.dispatch(logout());
  expect(entry()).toEqual(noCarePlan);
  // Counted after logout and before the release, so that a late answer would raise it.
  const answers = phone.count(types.GET_CARE_PLAN_SUCCESS);
  await sandbox.release();
  // There is no event to wait for when nothing should happen, so the held answer gets 100 ms to
  // show up.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(phone.count(types.GET_CARE_PLAN_SUCCESS)).toBe(answers);
});

test('a plan leaves the phone a week after it was last fetched; one on its way stays', async () => {
  setTime('2026-05-12T08:00:00+01:00');
  await fetchPlan();
  phone.connect(false);
  // Exactly seven days later the plan still counts as recent; one second more and it is gone. Old
  // plans are dropped when a download ends, so Edith's failing offline request is what triggers
  // the clearing.
  setTime('2026-05-19T08:00:00+01:00');
  await fetchPlan(edith);
  expect(entry().carePlan).not.toBeNull();
  setTime('2026-05-19T08:00:01+01:00');
  await fetchPlan(edith);
  expect(entry()).toEqual(noCarePlan);
  expect(entry(edith)).toEqual({ ...noCarePlan, error: true });

  phone.connect(true);
  // Only Ivy's answer is held. Edith's download ends meanwhile and clears old plans, yet Ivy's
  // entry, which has no plan yet, must survive.
  await sandbox.rule({ path: `${ivy}/care-plan`, hold: true });
  phone.dispatch(getCarePlan(ivy));
  await fetchPlan(edith);
  expect(entry().loading).toBe(true);
});

test('what the phone knows of a client goes when the client is taken from the carer', async () => {
  await fetchPlan();
  await fetchPlan(edith);
  const syncDate = new Date().toISOString();
  for (const id of [ivy, edith]) phone.dispatch(getCareRecipientRotaSuccess(id, [], syncDate));
  phone.dispatch(getResidentsListSuccess([{ id: edith } as never]));
  const { carePlan, careRecipientRota } = phone.state;
  // The persisted slices also carry a `_persist` key, which is no client.
  const clientsOf = (slice: object) => Object.keys(slice).filter((id) => id !== '_persist');
  expect([carePlan, careRecipientRota].map(clientsOf)).toEqual([[edith], [edith]]);
  // Writing to disk lags behind the state, so it is forced through before the stored keys are
  // read.
  await phone.persistor.flush();
  const stored = [...(await stateStorage.read('')).keys()].filter((key) => /carePlan|Rota/.test(key));
  expect(stored.filter((key) => key.includes(ivy))).toEqual([]);
});
