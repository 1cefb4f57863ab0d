/*
 * Runs the user and family member sagas against a sandbox service and follows the contacts of one
 * client through a good download, a lost connection, a server error and a trip to the background.
 * After the first success the same contacts and sync time are expected again and again, with just
 * the loading and error flags changing.
 */
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { backgroundApp } from '../app/appActions';
import { getResidentsList } from '../careRecipients/careRecipientsActions';
import { getAllRecipients } from '../careRecipients/careRecipientsSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { userSaga } from '../user/userSaga';
import { getFamilyMembers, types } from './familyMembersActions';
import { familyMembersSaga } from './familyMembersSaga';
import { getRecipientFamilyMembers } from './familyMembersSelectors';

const sandbox = sandboxForTests();
let phone: TestPhone;

afterEach(() => phone.kill());

test('contacts that were read once are there when they can not be had again', async () => {
  phone = await openSignedIn(sandbox, userSaga, familyMembersSaga);
  phone.dispatch(getResidentsList());
  await phone.until((state) => getAllRecipients(state).length > 0);
  const { id } = getAllRecipients(phone.state).find(({ firstname }) => firstname === 'Ivy')!;
  const contacts = () => getRecipientFamilyMembers(phone.state, id);
  const reports = () =>
    phone.seen.flatMap((action) => (action.type === reportError.type ? action.error : []));
  const ask = () => phone.dispatch(getFamilyMembers(id));
  expect(contacts()).toBeUndefined();

  ask();
  await phone.until(() => contacts()?.loading === false);
  // These two values are the yardstick for the later steps: a failure may change neither the list
  // nor the time of the last sync.
  const { familyMembers: known, lastSyncAt } = contacts()!;
  expect(known.map(({ firstname }) => firstname)).toEqual(['Ruth', 'Colin']);

  phone.connect(false);
  ask();
  // No waiting here: without a connection the watcher answers the request with a failure in the
  // same dispatch.
  expect(contacts()).toEqual({ loading: false, error: true, familyMembers: known, lastSyncAt });

  phone.connect(true);
  await sandbox.rule({ path: '/family-members', status: 500 });
  ask();
  // A new request clears the error at once but leaves the old contacts readable while it runs.
  expect(contacts()).toEqual({ loading: true, error: false, familyMembers: known, lastSyncAt });
  await phone.until(() => !contacts()?.loading);
  expect(contacts()).toEqual({ loading: false, error: true, familyMembers: known, lastSyncAt });

  // Cut off by the pocket, and asked for a client who is gone.
  const failures = phone.count(types.GET_FAMILY_MEMBERS_FAILURE);
  await sandbox.release();
  await sandbox.rule({ path: '/family-members', status: 500, times: 1 });
  await sandbox.rule({ path: '/family-members', status: 404, body: {} });
  ask();
  phone.dispatch(backgroundApp());
  // Two failures come from one request: the 500 arrives after the app was put away, so the saga
  // asks again, and that second request meets the 404.
  await phone.until(() => phone.count(types.GET_FAMILY_MEMBERS_FAILURE) === failures + 2);
  // Of four failures one is reported, the 500 with the app in front. Being offline, being put away
  // and a refusal add no message.
  expect(reports().map((error) => (error as Error).message)).toEqual([
    "We were unable to get Ivy's family members.",
  ]);
});
