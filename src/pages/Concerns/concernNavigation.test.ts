/*
 * Checks which steps a concern goes through, by its category and the two permissions, and what a
 * step is told about its place among them. The flow is checked by its length and last step only,
 * so two steps swapped in the middle would pass the table.
 */
import type { ConcernType } from '@/domain/concerns';
import {
  getNavigationSummary,
  getRelevantNavigationFlow,
  type ConcernPermissions,
} from './concernNavigation';

const permissions = (optimised: boolean, bodyMaps: boolean): ConcernPermissions => ({
  hasAccidentIncidentOptimisations: optimised,
  hasBodyMapsForConcerns: bodyMaps,
});

// For example, 'other' without the optimisations but with body maps has type, description,
// severity, privacy, body map and note: six steps. Without body maps it has five.
test.each<[ConcernType | undefined, optimised: boolean, bodyMaps: boolean, steps: number, last: string]>([
  ['accident', true, false, 10, 'AccidentLocation'],
  ['incident', true, true, 10, 'AccidentLocation'],
  ['other', true, true, 6, 'PrivacySelection'],
  ['skin_integrity', true, true, 5, 'PrivacySelection'],
  [undefined, true, true, 5, 'PrivacySelection'],
  ['accident', false, true, 5, 'NoteTaking'],
  ['other', false, true, 6, 'NoteTaking'],
  ['other', false, false, 5, 'NoteTaking'],
  ['medication', false, false, 4, 'NoteTaking'],
])('%s, optimised %s, with body maps %s: %i steps to %s', (category, optimised, bodyMaps, count, last) => {
  const flow = getRelevantNavigationFlow(category, permissions(optimised, bodyMaps));
  expect([flow.length, flow.at(-1)]).toEqual([count, last]);
});

test('a step tells its place and the next one, by the category that is chosen now', () => {
  const summary = (concern_category?: ConcernType) =>
    getNavigationSummary('TypeSelection', { concern_category }, permissions(true, false));
  expect(summary()).toMatchObject({ totalScreensInFlow: 5, nextConcernScreen: 'ConcernWhatHappened' });
  expect(summary('accident')).toMatchObject({ totalScreensInFlow: 10, nextConcernScreen: 'ConcernBefore' });
  expect(summary('other')).toMatchObject({ currentPosition: 1, nextConcernScreen: 'TypeDescription' });
  // Type, severity and privacy come first here, so privacy is third and the body map follows.
  expect(
    getNavigationSummary('PrivacySelection', { concern_category: 'accident' }, permissions(false, true)),
  ).toMatchObject({ currentPosition: 3, nextConcernScreen: 'BodyMap' });
});
