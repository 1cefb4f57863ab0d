/*
 * Makes the actions through which the shifts' lists and the carer's times reach the reducer and
 * the sagas. A check-in or check-out gets an id of its own when it is made, and the answers to its
 * delivery name that id.
 */
import { v4 as uuid } from 'uuid';
import type { ScheduledShift } from '@/domain/shifts';

export const types = {
  GET_SHIFTS: 'GET_SHIFTS',
  GET_SHIFTS_SUCCESS: 'GET_SHIFTS_SUCCESS',
  GET_SHIFTS_FAILURE: 'GET_SHIFTS_FAILURE',
  SHIFTS_SELECT_DATE: 'SHIFTS_SELECT_DATE',
  SHIFT_CHECK_IN: 'SHIFT_CHECK_IN',
  SHIFT_CHECK_OUT: 'SHIFT_CHECK_OUT',
  SEND_SHIFT_ACTUAL_SUCCESS: 'SEND_SHIFT_ACTUAL_SUCCESS',
  SEND_SHIFT_ACTUAL_REFUSED: 'SEND_SHIFT_ACTUAL_REFUSED',
} as const;

export const getShifts = (date: string) => ({ type: types.GET_SHIFTS, payload: { date } }) as const;

/** `askedAt`: when the list was asked for, in milliseconds. */
export const getShiftsSuccess = (
  shifts: ScheduledShift[],
  date: string,
  lastSyncAt: string,
  currentAgencyTimezone: string,
  askedAt: number,
) => ({ type: types.GET_SHIFTS_SUCCESS, shifts, date, lastSyncAt, currentAgencyTimezone, askedAt }) as const;

export const getShiftsFailure = (date: string) => ({ type: types.GET_SHIFTS_FAILURE, date }) as const;

/** Without a date: today, also tomorrow. */
export const selectDate = (date?: string) => ({ type: types.SHIFTS_SELECT_DATE, date }) as const;

/**
 * The id belongs to the time, not to the shift: two check-ins for one shift stay apart, and each
 * can be accepted or refused by itself.
 */
export const shiftCheckIn = (shiftId: string, timestamp: string) =>
  ({ type: types.SHIFT_CHECK_IN, actualId: uuid(), shiftId, timestamp }) as const;
export const shiftCheckOut = (shiftId: string, timestamp: string) =>
  ({ type: types.SHIFT_CHECK_OUT, actualId: uuid(), shiftId, timestamp }) as const;

/**
 * The reducer finds the staged time by `actualId` alone.
 */
export const sendShiftActualSuccess = (actualId: string, shiftId: string, timestamp: string) =>
  ({ type: types.SEND_SHIFT_ACTUAL_SUCCESS, actualId, shiftId, timestamp }) as const;
/**
 * Who was signed in is kept with the refusal, since LOGOUT keeps only times with a caregiverId and
 * LOGIN_SUCCESS compares both ids.
 */
export const sendShiftActualRefused = (actualId: string, caregiverId?: string, agencyId?: string) =>
  ({ type: types.SEND_SHIFT_ACTUAL_REFUSED, actualId, caregiverId, agencyId }) as const;
