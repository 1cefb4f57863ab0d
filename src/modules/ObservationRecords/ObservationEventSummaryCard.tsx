import { iconSourceForEvent, type IconEvent } from './iconSources';
import type { ObservationSummaryProps } from './ObservationSummaryContent';
import { RemovableObservationCard } from './RemovableObservationCard';

interface Props extends Omit<ObservationSummaryProps, 'icon' | 'thumbnails'> {
  /** One record, or a group that shows as one; the first gives the icon. */
  events: readonly IconEvent[];
  onPressCross(): void;
}

export const ObservationEventSummaryCard = ({ events: [event], ...card }: Props) => (
  <RemovableObservationCard {...card} icon={event && iconSourceForEvent(event)} />
);
