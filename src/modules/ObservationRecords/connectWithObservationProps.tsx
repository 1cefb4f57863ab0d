import { useContext, useMemo, useState, type ComponentType } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { ObservationGrouping } from '@/domain/observationGroupings';
import { VisitIdContext } from '@/services/useScreenView';
import { removeMedia } from '@/state/mediaSender/mediaSenderActions';
import type { RootState } from '@/state/rootState';
import * as visit from '@/state/visit/visitActions';
import { getOngoingVisitId, getWellbeingObservations } from '@/state/visit/visitSelectors';
import type { VisitEvent } from '@/state/visit/visitTypes';

export interface ObservationProps {
  /** Those of the grouping that the visit holds, in the order in which they were recorded. */
  observations: VisitEvent[];
  /** Its photos are uploaded, unlike those of a list. */
  addObservation(observation: visit.Observation): void;
  addObservations(observations: visit.Observation[]): void;
  /** All of the event type, unless the matcher says which. */
  clearObservations(
    eventType: string,
    matcher?: (observation: VisitEvent) => boolean,
    options?: { requireConfirmation?: boolean },
  ): void;
  /** Forgets a photo that will not be sent. */
  removeMedia(fileId: string): void;
}

/** Reads and changes what a visit holds of a grouping: the visit that the component was opened for, and no other. */
export const connectWithObservationProps = <Props extends object>(
  Component: ComponentType<Props & ObservationProps>,
  grouping: ObservationGrouping,
) =>
  function WithObservations(props: Props) {
    const { dispatch, getState } = useStore<RootState>();
    const [activeAtOpening] = useState(() => getOngoingVisitId(getState()) ?? undefined);
    const visitId = useContext(VisitIdContext) ?? activeAtOpening;
    const observations = useSelector((state: RootState) => getWellbeingObservations(state, grouping));
    const operations = useMemo<Omit<ObservationProps, 'observations'>>(
      () => ({
        addObservation: (observation) => dispatch(visit.addObservation(observation, visitId)),
        addObservations: (list) => dispatch(visit.addObservations(list, visitId)),
        clearObservations: (eventType, matcher, options) =>
          dispatch(visit.clearObservations(eventType, matcher, options, visitId)),
        removeMedia: (fileId) => dispatch(removeMedia(fileId)),
      }),
      [dispatch, visitId],
    );
    return <Component {...props} observations={observations} {...operations} />;
  };
