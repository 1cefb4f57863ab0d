/*
 * Pins down how calls become requests, without a network. The builders are awaited for the url and
 * options they make; where something is sent, a mocked HttpClient stands in for fetch and records
 * it. The last test only compares the names that the groups hold.
 */
import {
  AssessmentsApi,
  AssessmentsApiFactory,
  AssessmentsApiFp,
  AssessmentsApiParamCreator,
  GoalsApiParamCreator,
  RPCApiParamCreator,
} from './client';
import { Configuration } from './Configuration';
import type { HttpClient } from './HttpClient';
import { assessments, configs, goals } from './operations';

const build = AssessmentsApiParamCreator();
const answer = { status: 200, headers: {}, data: [] };

// Denied attributes given as undefined or '' leave no trace in the query, while an array repeats
// the name for each entry. The space in 'a 1' becomes a plus sign.
test.each([
  [undefined, '?assessmentId=a+1'],
  ['', '?assessmentId=a+1'],
  [['review_details', 'score'], '?assessmentId=a+1&denyAttributeList=review_details&denyAttributeList=score'],
])('an assessment without %j is asked for as %s', async (denied, query) => {
  expect(await build.assessmentsControllerGetAssessment('a 1', 'en-GB', denied)).toEqual({
    url: `/__rpc__/getAssessment${query}`,
    options: { method: 'GET', headers: { 'accept-language': 'en-GB' } },
  });
});

test('a record goes out as JSON, a text as it is', async () => {
  // Without a Configuration every body counts as JSON, and the text/plain case below would be
  // encoded too.
  const createGoal = GoalsApiParamCreator(new Configuration()).goalControllerCreateCareRecipientGoal;
  const dataOf = async (...args: Parameters<typeof createGoal>) => (await createGoal(...args)).options.data;
  const body = { title: 'Walk' };
  expect(await createGoal(body)).toEqual({
    url: '/__rpc__/createCareRecipientGoal',
    options: { method: 'POST', headers: { 'Content-Type': 'application/json' }, data: '{"title":"Walk"}' },
  });
  // Strings stay untouched, so '{}' is not quoted a second time, and '' still counts as a given
  // body.
  const plain = { headers: { 'Content-Type': 'text/plain' } };
  expect([await dataOf(''), await dataOf('{}'), await dataOf(body, plain)]).toEqual(['', '{}', body]);
});

test('what a call names for itself wins over the configuration, and that over the operation', async () => {
  const baseOptions = { timeout: 5, headers: { Authorization: 'Bearer t', 'accept-language': 'de' } };
  // The empty id passes as given; the query entry of the same name then replaces it with two
  // values.
  const { url, options } = await AssessmentsApiParamCreator(
    new Configuration({ accessToken: 'never sent', baseOptions }),
  ).assessmentsControllerGetCareRecipientAssessments('', {
    headers: { 'accept-language': 'fr' },
    query: { careRecipientId: ['r1', 'r2'] },
  });
  expect(url).toBe('/__rpc__/getCareRecipientAssessments?careRecipientId=r1&careRecipientId=r2');
  expect(options).toMatchObject({
    timeout: 5,
    headers: { Authorization: 'Bearer t', 'accept-language': 'fr' },
  });
});

test('a missing argument is named, and nothing is sent', async () => {
  const http = jest.fn<ReturnType<HttpClient>, Parameters<HttpClient>>();
  const api = new AssessmentsApi(undefined, undefined, http);
  // null is missing, but the empty record counts as a body. The error comes as a rejection because
  // the methods are async.
  await expect(
    api.assessmentsControllerCompleteAssessment(null as unknown as string, {}),
  ).rejects.toMatchObject({
    name: 'RequiredError',
    field: 'acceptLanguage',
    message: expect.stringMatching(/calling assessmentsControllerCompleteAssessment\.$/),
  });
  expect(http).not.toHaveBeenCalled();
});

test('every way to call sends the same request, to the address of the configuration if it has one', async () => {
  const http = jest.fn<ReturnType<HttpClient>, Parameters<HttpClient>>().mockResolvedValue(answer);
  const name = 'assessmentsControllerGetAssessmentTypes';
  for (const basePath of [undefined, 'https://mine.example/']) {
    const configuration = new Configuration({ basePath });
    await new AssessmentsApi(configuration, 'https://other.example', http)[name]();
    await AssessmentsApiFactory(configuration, 'https://other.example', http)[name]();
    // The first await yields the sender, the second the mock's own answer, hence toBe.
    expect(await (await AssessmentsApiFp(configuration)[name]())(http, 'https://other.example')).toBe(answer);
  }
  // Address and path are joined as they stand, so an address ending in a slash gives two in a row.
  const addresses = ['https://other.example/', 'https://mine.example//'].map(
    (start) => `${start}__rpc__/getAssessmentTypes`,
  );
  expect(http.mock.calls.map(([{ url }]) => url)).toEqual(addresses.flatMap((url) => [url, url, url]));
});

test('one group holds the operations of three others', () => {
  const names = Object.keys({ ...assessments, ...configs, ...goals });
  // Order counts: 12, 4 and 3 names from the shared groups, then the one of its own.
  expect(Object.keys(RPCApiParamCreator())).toEqual([
    ...names,
    'recommendationDataControllerGetAssessmentRecommendationData',
  ]);
});
