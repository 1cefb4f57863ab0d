/*
 * Checks getVisitStatus for one carer against lists that are null, nameless, somebody else's or
 * half filled in.
 */
import { getVisitStatus } from './visits';

const start = '2024-03-05T09:00:00Z';
const end = '2024-03-05T10:00:00Z';
const me = { user: { id: 'me' } };

// An end without a start stays SCHEDULED, an empty end counts as none, and of two entries for one
// carer the first decides.
test.each([
  ['SCHEDULED', null],
  ['SCHEDULED', [{ actual_start_at: start }]],
  ['SCHEDULED', [{ user: { id: 'colleague' }, actual_start_at: start }]],
  ['SCHEDULED', [{ ...me, actual_end_at: end }]],
  ['IN_PROGRESS', [{ ...me, actual_start_at: start, actual_end_at: '' }]],
  ['COMPLETED', [{ ...me, actual_start_at: start, actual_end_at: end }, me]],
])('a visit is %s for a carer when its carers are %j', (status, caregivers) => {
  expect(getVisitStatus({ caregivers }, 'me')).toBe(status);
});
