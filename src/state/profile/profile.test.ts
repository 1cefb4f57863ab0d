/*
 * Runs the picture upload from dispatch to stored picture against the sandbox. The rounds go from
 * failures at the three request paths to a phone without network, then a success for the signed-in
 * person and one for a client. The order matters, as the old picture can only be checked while no
 * upload has succeeded.
 */
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { uploadProfilePicture } from './profileActions';
import { profileSaga } from './profileSaga';

const sandbox = sandboxForTests();
let phone: TestPhone;
afterEach(() => phone.kill());

const threeBytes = 'data:image/png;base64,QUJD';
const member = () => phone.state.user.user.familyMember;
/**
 * Resolves once the loading flag is down, so success and failure both have to clear it.
 */
const upload = (residentId?: string) => {
  phone.dispatch(uploadProfilePicture({ path: threeBytes, residentId }));
  return phone.until(() => !member().profilePictureIsLoading);
};

test('a picture is stored, announced and shown; one that could not be sent is given up', async () => {
  await sandbox.reset('member');
  phone = await openSignedIn(sandbox, profileSaga);
  const { id, image_url: old } = member();
  const failures = [
    { path: '/upload-signature$' },
    { path: '/store/pictures$' },
    { path: '/change-profile-picture$' },
  ];
  for (const failure of failures) {
    // The rule fails one request, so the next round gets past this step and fails at the following
    // one.
    await sandbox.rule({ ...failure, status: 500, times: 1 });
    await upload();
    expect((await sandbox.requests(failure.path)).at(-1)?.status).toBe(500);
    expect(member().image_url).toBe(old);
  }
  const sent = await sandbox.requests();
  phone.connect(false);
  await upload();
  expect(await sandbox.requests()).toHaveLength(sent.length);
  phone.connect(true);

  await upload();
  expect(member().image_url).toBe(threeBytes);
  const [{ body } = { body: undefined }] = await sandbox.requests('/upload-signature$');
  expect(body).toEqual({
    name: expect.stringMatching(new RegExp(`^${id}_[0-9a-z]+_png;base64,QUJD$`)),
    size: 4,
    type: 'aac',
  });
  const { people, recipients } = await sandbox.world();
  expect(people[id!]!.image_url).toContain('/store/media/');

  const [client] = Object.keys(Object.values(people[id!]!.memberships)[0]!.recipients);
  await upload(client);
  const picture = (await sandbox.world()).recipients[client!]!.record.image_url;
  expect(picture).toContain('/store/media/');
  // `recipients` was read before the client's upload and still holds the earlier picture.
  expect(recipients[client!]!.record.image_url).not.toBe(picture);
});
