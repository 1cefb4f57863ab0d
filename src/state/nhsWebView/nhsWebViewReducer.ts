import { placeholder } from '@/utils/placeholder';
import { mappedReducer } from '../mappedReducer';
import type { NhsWebViewState } from './nhsWebViewTypes';

placeholder('NHS 111 symptom checker', "the token of the symptom checker's page");

export const initialState: NhsWebViewState = {};

export const nhsWebViewReducer = mappedReducer(initialState, {});
