/*
 * Sends `fetchRecord` through `callService` and Expo's own fetch, with just the native start,
 * text, status, address and headers replaced. The response is thus of the phone's class, not the
 * global one, which is what telling a bare response from a record has to cope with.
 */
import { requireNativeModule } from 'expo';
import { fetch as phoneFetch } from 'expo/fetch';
import { apiClient } from './apiClient';
import { fetchRecord } from './fetchRecord';
import { callService, NetworkRequestFailed } from './http';

const mockAnswer = { status: 200, headers: [] as string[][], text: '' };

/** What the phone's own part of a request answers. */
function answerNatively() {
  const { NativeRequest, NativeResponse } = requireNativeModule('ExpoFetchModule');
  NativeRequest.prototype.start = async () => undefined;
  NativeResponse.prototype.text = async () => mockAnswer.text;
  Object.defineProperties(NativeResponse.prototype, {
    status: { get: () => mockAnswer.status },
    url: { get: () => 'https://services.example/' },
    _rawHeaders: { get: () => mockAnswer.headers },
  });
}

const json = [['content-type', 'application/json; charset=utf-8']];

test("a phone's answer without a body is no record, and one that was cut off is no answer", async () => {
  answerNatively();
  jest
    .spyOn(apiClient, 'get')
    .mockImplementation((path) => callService({ base: 'https://services.example', path }) as Promise<never>);
  globalThis.fetch = phoneFetch as unknown as typeof fetch;
  const answerTo = (answer: Partial<typeof mockAnswer>) => {
    // The defaults come first, so that nothing of the answer before remains.
    Object.assign(mockAnswer, { status: 200, headers: [], text: '' }, answer);
    return fetchRecord('/resident/ann/care-plan');
  };

  expect(await answerTo({ headers: json, text: '{"needs":[]}' })).toEqual({ needs: [] });
  await expect(answerTo({})).rejects.toThrow('The answer holds no record');
  // A 204 may be empty even with a JSON type, so `wasCutOff` lets it pass and the response itself
  // comes back.
  await expect(answerTo({ status: 204, headers: json })).rejects.toThrow('The answer holds no record');
  // The same empty text with status 200 counts as a broken connection.
  await expect(answerTo({ headers: json })).rejects.toThrow(NetworkRequestFailed);
});
