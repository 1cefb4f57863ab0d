/*
 * Checks the address of a file after its upload, and the form that uploadFile posts.
 */
import { downloadUrlOf, uploadFile } from './mediaUploads';

const s3 = 'https://s3.eu-west-1.amazonaws.com/photos';

// An escape already in the key, such as %20, stays as it is, while a blank, a question mark and a
// lone percent sign are encoded.
test.each([
  [{ url: s3, fields: { policy: 'p' } }, s3],
  [
    { url: s3, fields: { bucket: 'photos', key: 'agency%201/a b?.jpg' } },
    'https://photos.s3.eu-west-1.amazonaws.com/agency%201/a%20b%3F.jpg',
  ],
  [
    { url: s3, fields: { bucket: 'photos', key: '100%.jpg' } },
    'https://photos.s3.eu-west-1.amazonaws.com/100%25.jpg',
  ],
])('where a file is after its upload: %j', (target, expected) => {
  expect(downloadUrlOf(target)).toBe(expected);
});

test('the signed fields go first and the file last, without the bearer token', async () => {
  // Taken before the spy replaces fetch, as the stub would otherwise call itself for data
  // addresses.
  const real = fetch;
  const put = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url, options) =>
      String(url).startsWith('data:') ? real(url, options) : new Response(null, { status: 204 }),
    );
  await uploadFile({
    url: s3,
    fields: { key: 'k', policy: 'p' },
    filepath: 'data:image/png;base64,QUJD',
    mime_type: 'image/jpeg',
  });
  // The upload is looked for in the last call, since reading the file may go through fetch too.
  const [url, options] = put.mock.calls.at(-1)!;
  expect([url, options?.method, options?.headers]).toEqual([s3, 'POST', undefined]);
  const parts = [...(options!.body as unknown as Iterable<[string, unknown]>)];
  expect(parts.map(([name]) => name)).toEqual(['key', 'policy', 'content-type', 'file']);
  const file = parts[3]![1] as Blob;
  // The type has to come from mime_type, not from the image/png of the data address.
  expect([file.type, await file.text()]).toEqual(['image/jpeg', 'ABC']);
});
