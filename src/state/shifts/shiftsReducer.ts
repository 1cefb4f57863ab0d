import { placeholder } from '@/utils/placeholder';
import { mappedReducer } from '../mappedReducer';
import type { ShiftsState } from './shiftsTypes';

placeholder('Shifts', "the carer's shifts and their staged times");

export const initialState: ShiftsState = {};

export const shiftsReducer = mappedReducer(initialState, {});
