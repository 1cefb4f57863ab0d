/*
 * Builds the actions that show and dismiss a message.
 */
import { v4 as uuid } from 'uuid';
import type { Snackbar } from './snackbarTypes';

export const types = { SHOW_SNACKBAR: 'SHOW_SNACKBAR', DISMISS_SNACKBAR: 'DISMISS_SNACKBAR' } as const;

interface Message {
  message: string;
  error?: boolean;
}

export function showSnackbar({ message, error = false }: Message) {
  // The reducer measures a message's age from this timestamp and ignores a dismissal within its
  // first second.
  const snackbar: Snackbar = { key: uuid(), timestamp: Date.now(), message, error };
  return { type: types.SHOW_SNACKBAR, snackbar } as const;
}

export const dismissSnackbar = () => ({ type: types.DISMISS_SNACKBAR }) as const;
