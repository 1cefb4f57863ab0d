import { iconSourceForEvent, type IconEvent } from './observationKinds';
import { RemovableObservationCard, type RemovableObservationCardProps } from './RemovableObservationCard';

interface Props extends Omit<RemovableObservationCardProps, 'icon' | 'thumbnails'> {
  /** One record, or a group that shows as one; the first gives the icon. */
  events: readonly IconEvent[];
}

export const ObservationEventSummaryCard = ({ events: [event], ...card }: Props) => (
  <RemovableObservationCard {...card} icon={event && iconSourceForEvent(event)} />
);
