import { placeholder } from '@/utils/placeholder';
import { mappedReducer } from '../mappedReducer';
import type { CareLogState } from './careLogTypes';

placeholder('Care log', 'the submitted visit reports');

export const initialState: CareLogState = {};

export const careLogReducer = mappedReducer(initialState, {});
