/*
 * Lists the carer's shifts at the current agency and records when they check in and out. Both
 * check routes run through checkShift, which writes into the shift object of the sandbox world, so
 * a later list shows the recorded times under "actuals".
 */
import {
  invalid,
  isIsoTime,
  notFound,
  objectBody,
  Refusal,
  Reply,
  requiredTime,
  type Service,
  type SignedInCall,
} from '../http';

const checkShift = (call: SignedInCall, kind: 'check_in' | 'check_out'): Reply => {
  const shift = call.sandbox.world.shifts[call.params.shiftId ?? ''];
  // A missing shift gives undefined, which differs from the carer's id, so unknown shifts and
  // those of others get the same answer.
  if (shift?.caregiver_id !== call.me.id) throw notFound('Shift');
  const { timestamp } = objectBody(call);
  if (!isIsoTime(timestamp)) throw invalid('"timestamp" must be an ISO 8601 time with an offset');
  // The first time counts: a repeat is a delivery whose answer was lost.
  shift.actuals ??= {};
  const actual = (shift.actuals[call.me.id] ??= {});
  actual[kind] ??= timestamp;
  return new Reply(204);
};

export const shifts: Service = {
  prefix: '/shifts',
  signedIn: {
    'GET /shifts': ({ sandbox, me, agency, query }) => {
      const start = requiredTime(query, 'start').getTime();
      const end = requiredTime(query, 'end').getTime();
      if (query.get('caregiver_id') !== me.id)
        throw new Refusal(403, 'forbidden', 'These are the shifts of another person');
      const withNote = query.get('include_additional_fields[0]') === 'note';
      // The window includes both ends: for 09:00 to 12:00, a shift from 07:00 to 09:00 is still
      // listed. The agency id is cut from each answer.
      return Object.values(sandbox.world.shifts)
        .filter(({ caregiver_id, agency_id }) => caregiver_id === me.id && agency_id === agency.id)
        .filter((shift) => Date.parse(shift.start) <= end && Date.parse(shift.end) >= start)
        .map(({ note, agency_id: _, ...shift }) => (withNote && note ? { ...shift, note } : shift));
    },
    'POST /shifts/:shiftId/check-in': (call) => checkShift(call, 'check_in'),
    'POST /shifts/:shiftId/check-out': (call) => checkShift(call, 'check_out'),
  },
};
