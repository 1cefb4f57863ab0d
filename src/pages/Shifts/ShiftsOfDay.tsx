/*
 * Picks one of five views for a day: its shifts, loading rows, a free day, a failed download with
 * a retry button, or a notice that nothing is available offline. The order of the checks decides
 * which one wins.
 */
import { useTranslation } from 'react-i18next';
import type { DateTime } from 'luxon';
import type { ShiftDay } from '@/state/shifts/shiftsTypes';
import { Button } from '@/ui/buttons/Button';
import { Mascot } from '@/ui/drawings/Mascot';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { EmptyState } from '@/ui/page/EmptyState';
import { ShiftCard } from './ShiftCard';

interface Props {
  day: DateTime;
  entry: ShiftDay;
  isOnline: boolean;
  onRetry(): void;
}

/** Until the day was downloaded, nobody knows that it is free. */
export function ShiftsOfDay({ day, entry: { shifts, loading, lastSyncAt }, isOnline, onRetry }: Props) {
  const { t, i18n } = useTranslation();
  // Known shifts come first, so they stay visible during a refresh, after a failed one and
  // offline.
  if (shifts.length > 0) {
    return shifts.map((shift) => (
      <ShiftCard key={shift.id} shift={shift} agencyTimezone={day.zoneName ?? ''} />
    ));
  }
  if (loading) return <LoadingRows />;
  // A sync time together with an empty list means that the day is really free, and this holds
  // offline too.
  if (lastSyncAt) {
    const title = t('shifts_list.no_shifts', { date: day, lng: i18n.language });
    return <EmptyState testID="no-shifts" image={<Mascot mood="up" />} title={title} />;
  }
  return isOnline ? (
    <EmptyState image={<Mascot mood="think" />} title={t('shifts_list.error')}>
      <Button secondary text={t('global.retry')} clickHandler={onRetry} />
    </EmptyState>
  ) : (
    <EmptyState image={<Mascot mood="sleep" />} title={t('visit_page.not_available_offline')} />
  );
}
