/*
 * Keeps the chosen language and the agency's clock, which change independently of each other. A
 * logout drops both, unless its reason is a switch of agency.
 */
import { mappedReducer } from '../mappedReducer';
import { LogoutReason } from '../user/userTypes';
import { I18N_SETTINGS_SET_LOCALE, AGENCY_CLOCK_READ } from './i18nSettingsActions';
import type { I18nSettingsState } from './i18nSettingsTypes';

const initialState: I18nSettingsState = {};

export const i18nSettingsReducer = mappedReducer<I18nSettingsState>(initialState, {
  // Whoever switches to another agency is still the same person.
  LOGOUT: (state, { reason }) => (reason === LogoutReason.SWITCHING_AGENCY ? state : { ...initialState }),
  // An agency clock that was read earlier survives a change of language.
  [I18N_SETTINGS_SET_LOCALE]: (state, { locale }) => ({
    ...state,
    locale,
  }),
  [AGENCY_CLOCK_READ]: (state, { agencyClock }) => ({ ...state, agencyClock }),
});
