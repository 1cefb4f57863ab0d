/*
 * Holds the staff directory and the state of its download. A full download replaces the list and
 * an update merges into it; both cut people down to the same five fields before storing them. A
 * start or a failure changes only the download flags, so the people already held stay available.
 */
import { reuseRecords } from '@/utils/reuseRecords';
import { downloadDone, downloadFailed, downloadStarted, notDownloaded } from '../download';
import { mappedReducer } from '../mappedReducer';
import { types } from './caregiversActions';
import type { CaregiversState, CaregiverSummary } from './caregiversTypes';

export const initialState: CaregiversState = { caregivers: [], ...notDownloaded };

/** The services tell more of a colleague than a carer's phone needs to know. */
const summarise = ({ id, firstname, lastname, image_url, role }: CaregiverSummary): CaregiverSummary => ({
  id,
  firstname,
  lastname,
  image_url,
  role,
});

const store = (state: CaregiversState, caregivers: CaregiverSummary[]): CaregiversState => ({
  ...state,
  caregivers: reuseRecords(state.caregivers, caregivers),
  ...downloadDone(),
});

export const caregiversReducer = mappedReducer(initialState, {
  [types.FETCH_CAREGIVERS_OR_MANAGERS]: (state) => ({ ...state, ...downloadStarted }),
  [types.FETCH_CAREGIVERS_OR_MANAGERS_SUCCESS]: (state, { payload }) => store(state, payload.map(summarise)),
  [types.UPDATE_CAREGIVERS]: (state, { payload }) => {
    // With a, b and c held and b and d named, a and c are left over and the result is a, c, b, d.
    const named = new Set(payload.map(({ id }) => id));
    const others = state.caregivers.filter(({ id }) => !named.has(id));
    return store(state, [...others, ...payload.map(summarise)]);
  },
  [types.FETCH_CAREGIVERS_OR_MANAGERS_FAILURE]: (state) => ({ ...state, ...downloadFailed }),
});
