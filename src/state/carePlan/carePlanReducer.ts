import { placeholder } from '@/utils/placeholder';
import { mappedReducer } from '../mappedReducer';
import type { CarePlanState } from './carePlanTypes';

placeholder('Care plan', "the clients' care plans");

export const initialState: CarePlanState = {};

export const carePlanReducer = mappedReducer(initialState, {});
