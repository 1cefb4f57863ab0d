import { useQuery } from '@tanstack/react-query';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath, buildQuery } from '@/services/requests/http';
import { queryClient } from '@/services/requests/queryClient';

/** What a carer's agencies have planned for a span of days. */
export interface VisitBookingsSummary {
  totalPlannedHours?: number | null;
  /** By ISO date; empty or absent for a day without a visit. */
  daysWithVisitBookings?: Record<string, unknown> | null;
}

interface Span {
  start: string;
  end: string;
}

const queryKey = (caregiverId: string, { start, end }: Span) =>
  ['core-api', 'visit-booking-summary', caregiverId, start, end] as const;

export const useVisitBookingsSummary = (caregiverId: string, span: Span) =>
  useQuery({
    queryKey: queryKey(caregiverId, span),
    queryFn: () =>
      fetchRecord<VisitBookingsSummary>(
        buildPath`/rostering-integrations/caregivers/${caregiverId}/visit-bookings-summary` +
          `?${buildQuery({ ...span })}`,
      ),
    networkMode: 'online',
    refetchOnReconnect: 'always',
    staleTime: 600_000,
    gcTime: 3_600_000,
  });

/** Asks anew for the summary, if it shows. */
export const invalidateVisitBookings = (caregiverId: string, span: Span) =>
  queryClient.invalidateQueries({ queryKey: queryKey(caregiverId, span) });
