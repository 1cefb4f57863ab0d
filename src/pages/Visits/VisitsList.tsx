/*
 * Draws the visits of the selected day as cards with the footer below, or what stands in for them
 * when there are none. The day's visits come in as props; for today they are put in order of
 * progress, for other days they keep the order given. Cards are drawn in two passes, and the
 * footer is wrapped to come later still. Without visits, the flags for fetched and loading decide
 * between an empty day, loading rows and an offer to try again.
 */
import type { DateTime } from 'luxon';
import { useDeferredValue, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { instant } from '@/i18n/times/agencyTimes';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { getAgenciesWithInfoById } from '@/state/user/userSelectors';
import { Mascot } from '@/ui/drawings/Mascot';
import { LoadingRows } from '@/ui/lists/LoadingRows';
import { EmptyState } from '@/ui/page/EmptyState';
import { Later } from '@/ui/timing/Later';
import { msPerMinute } from '@/utils/timeUnits';
import { VisitCard } from './VisitCard';
import { VisitsFooter } from './VisitsFooter';

/** So early or late a carer may come to a visit on the other side of midnight. */
const marginInMs = 60 * msPerMinute;

/**
 * The start of the margin counts, its end doesn't: a visit from 22:00 to 06:00 is now from 21:00
 * until just before 07:00.
 */
const isNow = ({ start_at, end_at }: ScheduledVisit) =>
  instant(start_at) - marginInMs <= Date.now() && Date.now() < instant(end_at) + marginInMs;

/** Where the carer is comes first, what is done last. */
const placeOfStatus: Partial<Record<VisitStatus, number>> = {
  [VisitStatus.IN_PROGRESS]: 0,
  [VisitStatus.COMPLETED]: 2,
};

/** This visit and the next; the others are drawn right after them. */
const firstCards = 2;

interface Props {
  visits: readonly ScheduledVisit[];
  /**
   * Compared with `today` by date for the order, but as a moment for the disclaimer: both must
   * stand at the same time of day, or today itself could pass for a past day.
   */
  selectedDay: DateTime;
  today: DateTime;
  caregiverId: string;
  isOnline: boolean;
  isLoading: boolean;
  /** Until the day was downloaded, nobody knows that it is free. */
  wasFetched: boolean;
  plannedHours: string;
  onSelect(visit: ScheduledVisit): void;
  onRetry(): void;
}

export function VisitsList({
  visits,
  selectedDay,
  today,
  caregiverId,
  isOnline,
  isLoading,
  wasFetched,
  plannedHours,
  onSelect,
  onRetry,
}: Props) {
  const { t, i18n } = useTranslation();
  const agencies = useSelector(getAgenciesWithInfoById);
  const isToday = selectedDay.toISODate() === today.toISODate();
  const inOrder = useMemo(() => {
    if (!isToday) return visits;
    // A status without a place of its own gets 1, between the visit in progress and the completed
    // ones.
    const placeOf = (visit: ScheduledVisit) => placeOfStatus[getVisitStatus(visit, caregiverId)] ?? 1;
    // Sorted as a copy, since `sort` would change the caller's array. Equal places keep their
    // order: completed, planned A, in progress, planned B (2, 1, 0, 1) becomes in progress,
    // planned A, planned B, completed.
    return [...visits].sort((one, other) => placeOf(one) - placeOf(other));
  }, [visits, isToday, caregiverId]);
  // Two on the first render; React then renders again in the background with Infinity, and `slice`
  // gives all the cards.
  const drawnCards = useDeferredValue(Infinity, firstCards);
  // Agencies are passed to the cards only if the user has several and some visit isn't of the
  // current one. A visit whose agency isn't in the map counts as such too.
  const namesAgencies =
    Object.keys(agencies).length > 1 && visits.some(({ agency_id }) => !agencies[agency_id]?.isCurrent);

  if (!visits.length) {
    // Asked before `isLoading`, so that a day known to be empty keeps its text while it is fetched
    // again.
    if (wasFetched) {
      const text = t('visits_list.no_visits', { date: selectedDay, lng: i18n.language });
      return <EmptyState testID="no-visit-text" image={<Mascot mood="up" />} title={text} />;
    }
    if (isLoading) return <LoadingRows />;
    return <NotLoaded text={t('visits.rota_navigation.planned_visits.error')} onRetry={onRetry} />;
  }
  return (
    <>
      {inOrder.slice(0, drawnCards).map((visit) => (
        <VisitCard
          key={visit.id}
          visit={visit}
          caregiverId={caregiverId}
          day={selectedDay.toISODate()!}
          disabled={!isToday && !isNow(visit)}
          agency={namesAgencies ? agencies[visit.agency_id] : undefined}
          isOnline={isOnline}
          onSelect={onSelect}
        />
      ))}
      <Later>
        {() => <VisitsFooter plannedHours={plannedHours} showsDisclaimer={selectedDay < today} />}
      </Later>
    </>
  );
}
