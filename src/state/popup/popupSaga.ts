/*
 * Dismisses the keyboard whenever a popup is asked for, even one that must first wait its turn.
 */
import { Keyboard } from 'react-native';
import { takeEvery } from 'typed-redux-saga';
import { traceSaga } from '@/services/vendors/tracing';
import { types } from './popupActions';

const hideKeyboard = () => Keyboard.dismiss();

export function* popupSaga() {
  yield* takeEvery(types.SHOW_GENERIC_POPUP, traceSaga('hideKeyboard', hideKeyboard));
}
