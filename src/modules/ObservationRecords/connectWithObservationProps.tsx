import { useContext, useMemo, useState, type ComponentType } from 'react';
import { useSelector, useStore } from 'react-redux';
import { type ObservationGrouping, ObservationGroupingMapping } from '@/domain/observationGroupings';
import type { ObservationType, RecordedEvent } from '@/domain/recordedEvents';
import { localTimestamp } from '@/i18n/times/agencyTimes';
import { VisitIdContext } from '@/services/vendors/useScreenView';
import { removeMedia } from '@/state/mediaSender/mediaSenderActions';
import type { RootState } from '@/state/rootState';
import * as visit from '@/state/visit/visitActions';
import { getOngoingVisitId, getWellbeingObservations } from '@/state/visit/visitSelectors';
import { EntryContext, type Entry } from '@/ui/fields/Form';

type ObservationOf<Grouping extends ObservationGrouping> = RecordedEvent<
  Extract<(typeof ObservationGroupingMapping)[Grouping][number], ObservationType>
>;

export interface ObservationProps<Grouping extends ObservationGrouping = ObservationGrouping> {
  /** Those of the grouping that the visit holds, in the order in which they were recorded. */
  observations: ObservationOf<Grouping>[];
  /** Its photos are uploaded, unlike those of a list. */
  addObservation(observation: visit.Observation): void;
  addObservations(observations: visit.Observation[]): void;
  /** All of the event type, unless the matcher says which. */
  clearObservations<Type extends ObservationType>(
    eventType: Type,
    matcher?: (observation: RecordedEvent<Type>) => boolean,
    options?: { requireConfirmation?: boolean },
  ): void;
  /** Forgets a photo that will not be sent. */
  removeMedia(fileId: string): void;
}

/** The services are told the time of these with the phone's offset. */
const kindsInLocalTime: ReadonlySet<string> = new Set([
  ...ObservationGroupingMapping.covid_19_symptoms,
  ...ObservationGroupingMapping.fluid_intake,
  ...ObservationGroupingMapping.food_intake,
  ...ObservationGroupingMapping.medication_taken,
  ...ObservationGroupingMapping.weight,
]);

/** An observation was made when it was entered, however long its form stayed open. */
const withTimeOf =
  ({ at = new Date().toISOString() }: Entry) =>
  (observation: visit.Observation): visit.Observation => ({
    timestamp: kindsInLocalTime.has(observation.event_type) ? localTimestamp(at) : at,
    ...observation,
  });

/** Reads and changes what a visit holds of a grouping: the visit that the component was opened for, and no other. */
export const connectWithObservationProps = <
  Grouping extends ObservationGrouping,
  Props extends Partial<ObservationProps<Grouping>>,
>(
  Component: ComponentType<Props>,
  grouping: Grouping,
) =>
  function WithObservations(props: Omit<Props, keyof ObservationProps>) {
    const { dispatch, getState } = useStore<RootState>();
    const [activeAtOpening] = useState(() => getOngoingVisitId(getState()) ?? undefined);
    const visitId = useContext(VisitIdContext) ?? activeAtOpening;
    const [entry] = useState<Entry>({});
    const observations = useSelector(
      (state: RootState) => getWellbeingObservations(state, grouping) as ObservationOf<Grouping>[],
    );
    const operations = useMemo<Omit<ObservationProps, 'observations'>>(
      () => ({
        addObservation: (observation) =>
          dispatch(visit.addObservation(withTimeOf(entry)(observation), visitId)),
        addObservations: (list) => dispatch(visit.addObservations(list.map(withTimeOf(entry)), visitId)),
        clearObservations: (eventType, matcher, options) =>
          dispatch(visit.clearObservations(eventType, matcher, options, visitId)),
        removeMedia(fileId) {
          // Else the record keeps the photo, too.
          if (getOngoingVisitId(getState()) === visitId) dispatch(removeMedia(fileId));
        },
      }),
      [dispatch, entry, getState, visitId],
    );
    return (
      <EntryContext value={entry}>
        <Component {...({ ...props, observations, ...operations } as unknown as Props)} />
      </EntryContext>
    );
  };
