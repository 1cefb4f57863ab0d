import type { HalfWritten } from './halfWrittenTypes';

export const types = { LEFT_HALF_WRITTEN: 'LEFT_HALF_WRITTEN', BACK_TO_FORMS: 'BACK_TO_FORMS' } as const;

/** The app went to the background with something half-written, which the phone may end any time. */
export const leftHalfWritten = (left: HalfWritten) => ({ type: types.LEFT_HALF_WRITTEN, left }) as const;
/** It is still there, or the carer has been told that it is not. */
export const backToForms = () => ({ type: types.BACK_TO_FORMS }) as const;
