/*
 * Reads the chosen language, or undefined without one or without the slice.
 */
import type { RootState } from '../rootState';

export const i18nSettingsLocaleFromState = (state: Partial<Pick<RootState, 'i18nSettings'>>) =>
  state.i18nSettings?.locale;
