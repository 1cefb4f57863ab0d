/*
 * Runs the upload saga on a `TestPhone` and checks the order of its steps: `files` signs, the
 * store takes the picture, `complete` files it under the visit. The first tests talk to the
 * sandbox and read from its requests and its world what has arrived. Those for failing uploads
 * replace `fetch` and `apiClient.request` and move a fake clock, so that pauses of minutes or days
 * pass at once.
 */
import { getFileIdFromLocalPath } from '@/domain/media';
import { files } from '@/services/disk/files';
import { fileIsMissing } from '@/services/disk/filesTypes';
import stateStorage from '@/services/disk/stateStorage';
import { HttpError } from '@/services/HttpError';
import { apiClient } from '@/services/requests/apiClient';
import { NetworkRequestFailed } from '@/services/requests/http';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { appStateUpdate } from '../app/appActions';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { hideGenericPopup } from '../popup/popupActions';
import { loginSuccess, logout } from '../user/userActions';
import { getCurrentUser } from '../user/userSelectors';
import { removeMedia, requestMediaUpload, setUploadUrl } from './mediaSenderActions';
import { mediaSenderSaga } from './mediaSenderSaga';
import { hasMediaToUpload } from './mediaSenderSelectors';

// All but `captureException` stays real; its calls are searched later for upload fields that must
// not be reported.
jest.mock('@/services/vendors/errorReporting', () => ({
  ...jest.requireActual('@/services/vendors/errorReporting'),
  captureException: jest.fn(),
}));

const sandbox = sandboxForTests();
let caregiverId: string;
let recipientId: string;
let phone: TestPhone;

beforeEach(async () => {
  await sandbox.reset('day');
  phone = await openSignedIn(sandbox, mediaSenderSaga);
  caregiverId = getCurrentUser(phone.state)!.id;
  [recipientId = ''] = Object.keys((await sandbox.world()).recipients);
});

afterEach(async () => {
  phone.kill();
  jest.useRealTimers();
  jest.restoreAllMocks();
  jest.mocked(captureException).mockClear();
  await sandbox.release();
});

/**
 * The id comes from the path and the path from the content. The tests rely on this: `photo()`
 * called twice means the same photo, another content another one.
 */
function photo(content = 'a picture') {
  const file_path = `data:image/jpeg;base64,${btoa(content)}`;
  return {
    file_id: getFileIdFromLocalPath(file_path),
    file_path,
    filename: 'carer_x_a.jpg',
    mime_type: 'image/jpeg',
    care_recipient_id: recipientId,
    caregiver_id: caregiverId,
    visit_id: 'visit-1',
    observation_id: 'observation-1',
  };
}
type Photo = ReturnType<typeof photo>;

const entry = ({ file_id }: Photo) => phone.state.mediaSender[file_id];
const isUploaded = (item: Photo) => phone.until(() => !!entry(item)?.uploadCompleted);
/**
 * Reduces each request to the last part of its path, so `/store/photos` becomes `photos` and a
 * path ending in `/complete` becomes `complete`.
 */
const paths = async () => (await sandbox.requests('/files|/store')).map(({ path }) => path.split('/').at(-1));

test('photos go up one after another, each once, and are linked to their visit', async () => {
  const items = [photo('one'), photo('two')];
  // Each photo is requested twice. The second request meets an existing entry, so two photos make
  // six calls and not twelve.
  for (const item of [...items, ...items]) phone.dispatch(requestMediaUpload(item));
  for (const item of items) await isUploaded(item);
  expect(await paths()).toEqual(['files', 'photos', 'complete', 'files', 'photos', 'complete']);
  expect((await sandbox.requests('/complete'))[0]!.body).toMatchObject({
    file_type: 'visit_media',
    visit_id: 'visit-1',
  });
  const { files } = await sandbox.world();
  expect(items.map(({ file_id }) => files[file_id]?.complete)).toEqual([true, true]);
  phone.dispatch({ type: 'VISIT_COMPLETED' });
  expect(items.map(entry)).toEqual([undefined, undefined]);
});

test('an upload cut off by a kill goes on afterwards; one that had arrived is not made again', async () => {
  const items = [photo('sent'), photo('not sent')];
  const target = { url: `${sandbox.url}/store/photos`, fields: { key: 'x', signature: 'signed-for-x' } };
  const [sent] = items as [Photo, Photo];
  // Without a connection the requests stay in the queue, and the state can be arranged before
  // anything is sent.
  phone.connect(false);
  for (const item of items) phone.dispatch(requestMediaUpload(item));
  // Puts the first photo where an upload stands that was stored but not yet completed.
  phone.dispatch(setUploadUrl(sent.file_id, target.url, target.fields));
  // The next phone knows only what was written, so this has to finish before the kill.
  await phone.persistor.flush();
  phone.kill();
  // The completion had arrived before the kill. This conflict has to count as success, or the
  // photo would be tried forever.
  await sandbox.rule({ path: `${sent.file_id}/complete`, status: 409, body: { error: 'already_complete' } });

  phone = await TestPhone.start(mediaSenderSaga);
  phone.dispatch(appStateUpdate('active'));
  for (const item of items) await isUploaded(item);
  const signed = (await sandbox.requests('/files$')).map(({ body }) => (body as Photo).file_id);
  // Only the second photo asks for a target; the first still has the one that was saved.
  expect(signed).toEqual([items[1]!.file_id]);
  // One step for the stored photo and three for the other make four. They are sorted because their
  // order is not the point here.
  expect((await paths()).sort()).toEqual(['complete', 'complete', 'files', 'photos']);
});

// Each row names the request that is held and the steps made by then.
test.each([
  ['/files$', ['files']],
  ['/store/photos', ['files', 'photos']],
])('a photo deleted while %s is asked is not filed under the visit', async (path, steps) => {
  await sandbox.rule({ path, hold: true });
  const [deleted, next] = [photo('deleted'), photo('next')];
  phone.dispatch(requestMediaUpload(deleted));
  // Waits until the held request has gone out. A deletion before that would only show that a
  // removed photo is not started.
  while ((await paths()).length < steps.length) await new Promise((resolve) => setTimeout(resolve, 5));
  phone.dispatch(removeMedia(deleted.file_id));
  phone.dispatch(requestMediaUpload(next));
  await sandbox.release();
  await isUploaded(next);
  // The deleted photo takes no further step after the release. In the second row that gives files,
  // photos, then files, photos, complete for the next one.
  expect(await paths()).toEqual([...steps, 'files', 'photos', 'complete']);
  expect((await sandbox.world()).files[deleted.file_id]?.complete).not.toBe(true);
});

describe('when an upload fails', () => {
  type Answer = () => unknown;
  const status =
    (code: number): Answer =>
    () => {
      const response = { url: '', status: code };
      throw new HttpError({ path: '/files', response, status: code });
    };
  const noConnection: Answer = () => {
    throw new Error(NetworkRequestFailed);
  };
  let calls: string[];

  /** Answers in place of the services, with the clock in the test's hand. */
  function answer(answers: Answers) {
    jest.spyOn(stateStorage, 'write').mockResolvedValue();
    // These three stay real so that promises and callbacks go on while the clock stands still.
    jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
    // Really read, a photo would take a time that this clock knows nothing of.
    const picture = new Blob(['a picture']);
    jest.spyOn(files, 'exists').mockResolvedValue(true);
    jest.spyOn(files, 'sizeInBytes').mockResolvedValue(picture.size);
    jest.spyOn(files, 'asFormPart').mockResolvedValue(picture);
    calls = [];
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, options) => {
      // Read anew at each call, so a test can change its answers midway.
      const { store = 204 } = answers;
      calls.push('store');
      // This promise settles only when the caller aborts the request.
      if (store === 'nothing') {
        return new Promise((_, reject) =>
          options!.signal!.addEventListener('abort', () => reject(new Error('Aborted'))),
        );
      }
      // The status of this page is 200, so the status alone would pass for a success.
      if (store === 'page')
        return new Response('<html>Blocked</html>', { headers: { 'Content-Type': 'text/html' } });
      // The body has to be null: a `Response` with status 204 and a body throws.
      return new Response(null, { status: store });
    });
    jest.spyOn(apiClient, 'request').mockImplementation(async (path) => {
      const step = path.endsWith('/complete') ? 'complete' : 'files';
      calls.push(step);
      const { sign = () => target, complete = () => ({}) } = answers;
      return (step === 'files' ? sign() : complete()) as never;
    });
  }
  interface Answers {
    sign?: Answer;
    store?: number | 'nothing' | 'page';
    complete?: Answer;
  }
  const target = { url: 'https://store.test/put', fields: { key: 'k', policy: 'secret policy' } };

  // The asynchronous variant lets promises settle between timers, without which the saga would not
  // get from one step to the next.
  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  /** The steps of every further try, for as long as nothing changes. */
  test.each<[string, Answers, string[], string[]]>([
    ['the store is out of order', { store: 503 }, ['files', 'store'], ['files', 'store']],
    ['a filter in place of the store', { store: 'page' }, ['files', 'store'], ['files', 'store']],
    ['no connection', { sign: noConnection }, ['files'], ['files']],
    ['the sign-in has run out', { sign: status(401) }, ['files'], ['files']],
    ['only the completion fails', { complete: status(500) }, ['files', 'store', 'complete'], ['complete']],
  ])('%s: only what failed is done again, and less and less often', async (_, answers, first, next) => {
    // The service takes every completion, also that of a photo which the store has refused.
    answer(answers);
    phone.dispatch(requestMediaUpload(photo()));
    await pass(100);
    expect(calls).toEqual(first);
    // Nothing new after 9.1 seconds and one more try by 15.1 seconds: the first pause ends in
    // between.
    await pass(9_000);
    expect(calls).toEqual(first);
    await pass(6_000);
    expect(calls).toEqual([...first, ...next]);
    calls = [];
    await pass(3_600_000);
    // Pauses that stayed at 15 seconds would give 240 tries in this hour, so fewer than twelve
    // shows that they grow.
    expect(calls.length / next.length).toBeLessThan(12);
    expect(entry(photo())).toMatchObject({ uploadCompleted: false });
    // None of these failures speaks against the photo itself, so none may start the count that
    // ends in giving it up.
    expect(entry(photo())?.refusal).toBeUndefined();

    calls = [];
    // The connection has to be lost first, since only a change from off to on ends the pauses
    // early.
    phone.connect(false);
    phone.connect(true);
    await pass(100);
    expect(calls).toEqual(next);
  });

  test('a photo that the store has lost is sent again; others do not wait for it', async () => {
    const [lost, other] = [photo('lost'), photo('other')];
    answer({ complete: status(404) });
    phone.dispatch(requestMediaUpload(lost));
    phone.dispatch(requestMediaUpload(other));
    await pass(100);
    // The second photo goes through all its steps although the first has just failed.
    expect(calls).toEqual(['files', 'store', 'complete', 'files', 'store', 'complete']);
    calls = [];
    // It may be megabytes, and nothing but that photo is refused.
    await pass(86_400_000);
    // That is 120 calls in a day for both photos together.
    expect(calls.length).toBeLessThanOrEqual(2 * 15 * 4);
  });

  test('a file that the service already has is a success', async () => {
    answer({ complete: status(409) });
    phone.dispatch(requestMediaUpload(photo()));
    await pass(100);
    expect(entry(photo())?.uploadCompleted).toBe(true);
  });

  test.each([
    ['the carer deletes it', () => phone.dispatch(removeMedia(photo().file_id))],
    ['the carer logs out', () => phone.dispatch(logout(true))],
  ])('%s during the pause: it does not come back', async (_, act) => {
    answer({ store: 500 });
    phone.dispatch(requestMediaUpload(photo()));
    await pass(100);
    // The next try would fall within the minute that follows, so no further call means that the
    // photo is gone and not just pausing.
    act();
    await pass(60_000);
    expect(entry(photo())).toBeUndefined();
    expect(calls).toEqual(['files', 'store']);
  });

  test('a photo whose file is gone is given up at once, and the carer is told', async () => {
    answer({});
    // `files.exists` still says yes, so the loss shows only when the file is read for sending.
    jest.spyOn(files, 'asFormPart').mockRejectedValue(new Error(fileIsMissing));
    phone.dispatch(requestMediaUpload(photo()));
    await pass(100);
    expect(entry(photo())).toBeUndefined();
    expect(phone.state.popup).toMatchObject({
      displayGenericPopup: true,
      title: "Sorry, we can't upload your image at the moment, please try to add the image again.",
    });
  });

  const refuseFor = async (days: number) => {
    // The extra minute lets a pause of a whole day end within each round.
    for (let day = 0; day < days; day++) await pass(86_400_000 + 60_000);
  };

  test('a photo refused for a week is given up, the carer is told, and no report says how to store files', async () => {
    const tracked = jest.spyOn(AnalyticsService, 'track');
    answer({ complete: status(403) });
    const item = photo();
    // The popup can name the client only once the residents are loaded.
    phone.dispatch(
      getResidentsListSuccess([{ id: recipientId, firstname: 'Joan', lastname: 'Smith' } as never]),
    );
    phone.dispatch(requestMediaUpload(item));
    await refuseFor(6);
    expect(entry(item)).toBeDefined();
    expect(phone.state.popup.displayGenericPopup).toBe(false);
    // The photo is still there after six rounds and gone after sixteen, which leaves room for the
    // pauses around the end of the week.
    await refuseFor(10);
    expect(entry(item)).toBeUndefined();
    expect(phone.state.popup).toMatchObject({
      displayGenericPopup: true,
      title: expect.stringMatching(/^The office did not get a photo from your visit with Joan Smith/),
    });
    const reports = phone.seen.filter(({ type }) => type === 'REPORT_ERROR') as unknown as { error: Error }[];
    expect(reports.map(({ error }) => error.message)).toEqual([
      expect.stringMatching(/^Could not upload media after \d+ attempts$/),
    ]);
    // Spreading an error copies its enumerable fields, thus the context attached to it; the
    // message is not among them and is compared above.
    const said = JSON.stringify([
      reports.map(({ error }) => ({ ...error })),
      jest.mocked(captureException).mock.calls,
      tracked.mock.calls,
    ]);
    // Shows that the reports do carry details of the photo; the next check would also pass on
    // empty ones.
    expect(said).toContain(item.file_id);
    expect(said).not.toContain('secret policy');
  });

  test('after ten minutes of tries a photo holds nobody, and waits for its own carer and agency', async () => {
    const answers: Answers = { store: 503 };
    answer(answers);
    phone.dispatch(requestMediaUpload(photo()));
    // Kept from before the logout, which clears the user, to sign in again with below.
    const { user } = phone.state.user;
    // Nine minutes of failures: the photo still blocks the logout.
    await pass(540_000);
    phone.dispatch(logout());
    expect(phone.state.popup.title).toContain('still being saved');
    phone.dispatch(hideGenericPopup());
    // Now 610 seconds have passed. The logout asks instead of refusing, and no LOGOUT is seen
    // until the popup is confirmed.
    await pass(70_000);
    phone.dispatch(logout());
    expect(phone.count('LOGOUT')).toBe(0);
    expect(phone.state.popup).toMatchObject({ subtitle: expect.stringContaining('stays on this phone') });
    phone.state.popup.onConfirm(phone.dispatch as never);

    // From here on the store accepts, so only the ownership of the photo can hold it back.
    answers.store = 204;
    calls = [];
    const signInAs = async (changes: object) => {
      const { identity } = user!;
      const changed = { ...identity!, user: { ...identity!.user, ...changes } };
      phone.dispatch(loginSuccess({ ...user!, identity: changed } as never));
      phone.connect(true);
      await pass(20_000);
    };
    // One differs in the carer, the other in the agency; either is enough to leave the photo
    // alone.
    for (const other of [{ id: 'somebody else' }, { agency_id: 'another agency' }]) {
      await signInAs(other);
      expect([calls, hasMediaToUpload(phone.state.mediaSender)]).toEqual([[], false]);
      phone.dispatch(logout());
      // The identity is gone without a popup being confirmed, so another carer's photo does not
      // stand in the way of a logout.
      expect(phone.state.user.user?.identity).toBeUndefined();
    }
    await signInAs({});
    // The count of failures has outlived the logins, so the pause it calls for has to run out
    // first.
    await pass(1_024_000);
    expect(calls).toEqual(['files', 'store', 'complete']);
    expect(entry(photo())?.uploadCompleted).toBe(true);
  });
});
