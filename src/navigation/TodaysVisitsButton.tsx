/*
 * Draws a header button that sets both the chosen day and the shown week to today in the given
 * time zone.
 */
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { getToday } from '@/i18n/times/dates';
import { weekOf } from '@/pages/Visits/weeks';
import { selectDate, selectWeek } from '@/state/visits/visitsActions';
import { HeaderPill } from './HeaderPill';

/** Brings the visits back to today. */
export function TodaysVisitsButton({ tz }: { tz: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const showToday = () => {
    // Read at the press, so a screen left open overnight gets the new day, and read once, so day
    // and week agree.
    const today = getToday(tz);
    dispatch(selectDate(today));
    dispatch(selectWeek(weekOf(today)));
  };
  return <HeaderPill testID="todaysVisitsButton" text={t('global.today')} onPress={showToday} />;
}
