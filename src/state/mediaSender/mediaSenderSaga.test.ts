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
import { hidePasscodeScreen, showPasscodeScreen } from '../passcode/passcodeActions';
import { logout } from '../user/userActions';
import { getCurrentUser } from '../user/userSelectors';
import {
  mediaUploadFailure,
  removeMedia,
  requestMediaUpload,
  setUploadUrl,
  startMediaUpload,
} from './mediaSenderActions';
import { mediaSenderSaga } from './mediaSenderSaga';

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
  await TestPhone.wipe();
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
const paths = async () => (await sandbox.requests('/files|/store')).map(({ path }) => path.split('/').at(-1));

test('photos go up one after another, each once, and are linked to their visit', async () => {
  const items = [photo('one'), photo('two')];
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
  phone.connect(false);
  for (const item of items) {
    phone.dispatch(requestMediaUpload(item));
    phone.dispatch(startMediaUpload(item.file_id));
  }
  phone.dispatch(setUploadUrl(sent.file_id, target.url, target.fields));
  await phone.persistor.flush();
  phone.kill();
  await sandbox.rule({ path: `${sent.file_id}/complete`, status: 409, body: { error: 'already_complete' } });

  phone = await TestPhone.start(mediaSenderSaga);
  expect(items.map((item) => entry(item)?.uploadInProgress)).toEqual([true, true]);
  phone.dispatch(appStateUpdate('active'));
  for (const item of items) await isUploaded(item);
  const signed = (await sandbox.requests('/files$')).map(({ body }) => (body as Photo).file_id);
  expect(signed).toEqual([items[1]!.file_id]);
  expect((await paths()).sort()).toEqual(['complete', 'complete', 'files', 'photos']);
});

test.each([
  ['/files$', ['files']],
  ['/store/photos', ['files', 'photos']],
])('a photo deleted while %s is asked is not filed under the visit', async (path, steps) => {
  await sandbox.rule({ path, hold: true });
  const [deleted, next] = [photo('deleted'), photo('next')];
  phone.dispatch(requestMediaUpload(deleted));
  while ((await paths()).length < steps.length) await new Promise((resolve) => setTimeout(resolve, 5));
  phone.dispatch(removeMedia(deleted.file_id));
  phone.dispatch(requestMediaUpload(next));
  await sandbox.release();
  await isUploaded(next);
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
  function answer({ sign = () => target, store = 204, complete = () => ({}) }: Answers) {
    jest.spyOn(stateStorage, 'write').mockResolvedValue();
    jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
    // Really read, a photo would take a time that this clock knows nothing of.
    const picture = new Blob(['a picture']);
    jest.spyOn(files, 'exists').mockResolvedValue(true);
    jest.spyOn(files, 'sizeInBytes').mockResolvedValue(picture.size);
    jest.spyOn(files, 'asFormPart').mockResolvedValue(picture);
    calls = [];
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, options) => {
      calls.push('store');
      if (store === 'nothing') {
        return new Promise((_, reject) =>
          options!.signal!.addEventListener('abort', () => reject(new Error('Aborted'))),
        );
      }
      if (store === 'page')
        return new Response('<html>Blocked</html>', { headers: { 'Content-Type': 'text/html' } });
      return new Response(null, { status: store });
    });
    jest.spyOn(apiClient, 'request').mockImplementation(async (path) => {
      const step = path.endsWith('/complete') ? 'complete' : 'files';
      calls.push(step);
      return (step === 'files' ? sign() : complete()) as never;
    });
  }
  interface Answers {
    sign?: Answer;
    store?: number | 'nothing' | 'page';
    complete?: Answer;
  }
  const target = { url: 'https://store.test/put', fields: { key: 'k', policy: 'secret policy' } };

  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  test.each<[string, Answers, { attempts: number; calls: string[] }]>([
    ['refused by the store', { store: 403 }, { attempts: 1, calls: ['files', 'store'] }],
    [
      'no answer from the store for minutes',
      { store: 'nothing' },
      { attempts: 0, calls: ['files', 'store'] },
    ],
    ['a filter in place of the store', { store: 'page' }, { attempts: 0, calls: ['files', 'store'] }],
    ['completion fails', { complete: status(404) }, { attempts: 1, calls: ['files', 'store', 'complete'] }],
    ['no connection', { sign: noConnection }, { attempts: 0, calls: ['files'] }],
    ['the sign-in has run out', { sign: status(401) }, { attempts: 0, calls: ['files'] }],
  ])('%s: the photo stays, and is tried again after 15 seconds', async (_, answers, expected) => {
    answer(answers);
    const item = photo();
    phone.dispatch(requestMediaUpload(item));
    await pass(answers.store === 'nothing' ? 300_000 : 100);
    expect(entry(item)).toMatchObject({
      uploadAttempts: expected.attempts,
      uploadInProgress: false,
      uploadCompleted: false,
    });
    expect(entry(item)?.upload_details).toBeUndefined();
    expect(calls).toEqual(expected.calls);
    await pass(14_000);
    expect(calls).toEqual(expected.calls);
    await pass(2_000);
    expect(calls).toEqual([...expected.calls, ...expected.calls]);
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
    act();
    await pass(60_000);
    expect(entry(photo())).toBeUndefined();
    expect(calls).toEqual(['files', 'store']);
  });

  test('a photo whose file is gone is given up at once, and the carer is told', async () => {
    answer({});
    jest.spyOn(files, 'asFormPart').mockRejectedValue(new Error(fileIsMissing));
    phone.dispatch(showPasscodeScreen());
    phone.dispatch(requestMediaUpload(photo()));
    await pass(100);
    expect(entry(photo())).toBeUndefined();
    // Not before whoever holds the phone has proved to be the carer.
    expect(phone.state.snackbar).toBeNull();
    phone.dispatch(hidePasscodeScreen());
    expect(phone.state.snackbar).toMatchObject({
      error: true,
      message: "Sorry, we can't upload your image at the moment, please try to add the image again.",
    });
  });

  test('after the last attempt the carer is told, and no report says how to store files', async () => {
    const tracked = jest.spyOn(AnalyticsService, 'track');
    answer({ complete: status(500) });
    const item = photo();
    phone.dispatch(
      getResidentsListSuccess([{ id: recipientId, firstname: 'Joan', lastname: 'Smith' } as never]),
    );
    phone.connect(false);
    phone.dispatch(requestMediaUpload(item));
    for (let attempts = 0; attempts < 119; attempts++) phone.dispatch(mediaUploadFailure(item.file_id));
    phone.dispatch(setUploadUrl(item.file_id, target.url, target.fields));
    phone.connect(true);
    await pass(100);
    await pass(16_000);
    expect(entry(item)).toBeUndefined();
    expect(phone.state.snackbar).toMatchObject({
      error: true,
      message:
        "Sorry, we couldn't upload your image for your visit with Joan Smith, please try to add the image again.",
    });
    const reports = phone.seen.filter(({ type }) => type === 'REPORT_ERROR') as unknown as { error: Error }[];
    expect(reports.map(({ error }) => error.message)).toEqual(['Could not upload media after 120 attempts']);
    const said = JSON.stringify([
      reports.map(({ error }) => ({ ...error })),
      jest.mocked(captureException).mock.calls,
      tracked.mock.calls,
    ]);
    expect(said).toContain(item.file_id);
    expect(said).not.toContain('secret policy');
  });
});
