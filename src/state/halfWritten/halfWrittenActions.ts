import type { HalfWritten } from './halfWrittenTypes';

export const types = { HALF_WRITTEN: 'HALF_WRITTEN', NOTHING_HALF_WRITTEN: 'NOTHING_HALF_WRITTEN' } as const;

/** Something stands in a form that nobody has submitted: the app may end any time. */
export const halfWritten = (left: HalfWritten) => ({ type: types.HALF_WRITTEN, left }) as const;
/** It was submitted or given up, or the carer has been told that it is gone. */
export const nothingHalfWritten = () => ({ type: types.NOTHING_HALF_WRITTEN }) as const;
