import { placeholder } from '@/utils/placeholder';
import { mappedReducer } from '../mappedReducer';
import type { MedicationTaskHistoryState } from './medicationTaskHistoryTypes';

placeholder('Medication', "a client's medication history");

export const initialState: MedicationTaskHistoryState = {};

export const medicationTaskHistoryReducer = mappedReducer(initialState, {});
