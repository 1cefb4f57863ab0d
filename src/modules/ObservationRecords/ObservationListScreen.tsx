/*
 * Shows the records of the ongoing visit that pass the caller's filter, one card each, on a review
 * page. The records live in the store and the screen keeps no copy, so a removal shows as soon as
 * the selector yields the changed list. Each record is drawn by the caller's renderer or, where
 * that gives nothing, by the standard card; both remove through the same function.
 */
import { Fragment, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { ObservationType, RecordedEvent } from '@/domain/recordedEvents';
import { compareEventsByTimestampDesc } from '@/i18n/times/agencyTimes';
import type { RootState } from '@/state/rootState';
import { clearObservations } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { ObservationEventSummaryCard } from './ObservationEventSummaryCard';
import { nameInList, summaryForEvent } from './observationKinds';
import { ReviewPage } from './ReviewPage';

type Observation = RecordedEvent<ObservationType>;

interface Props {
  title: string;
  subtitle: string;
  ctaText: string;
  /** As a rule back to the report. */
  onCtaPress(): void;
  /** Which of the visit's records the list shows. */
  isRelevant(record: Observation): boolean;
  /** Opens the section's form. */
  handleAdd(): void;
  /** Instead of the standard card; `remove` asks first, as the standard card's cross does. */
  renderCustomSummary?(record: Observation, remove: (record: Observation) => void): ReactNode;
  handleObservationSummaryPress?(record: Observation): void;
}

/** What the visit holds of a section, the latest first; it is taken back here. */
export function ObservationListScreen({
  title,
  subtitle,
  ctaText,
  onCtaPress,
  isRelevant,
  handleAdd,
  renderCustomSummary,
  handleObservationSummaryPress,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const all = useSelector((state: RootState) => getOngoingVisit(state)?.observations);
  // Without an ongoing visit the list is empty. `sort` works in place, so it has to come after
  // `filter`, whose new array it may reorder; on `all` itself it would reorder the array in the
  // store.
  const records = (all ?? []).filter(isRelevant).sort(compareEventsByTimestampDesc);

  // The matcher compares ids, so other records of the same event type stay. The visit is the one
  // named in the record, not whichever is active at the press.
  const remove = ({ id, event_type, visit_id }: Observation) =>
    dispatch(
      clearObservations(event_type, (other) => other.id === id, { requireConfirmation: true }, visit_id),
    );

  // Not every type of record declares a note or media, hence the `in` checks. Without a press
  // handler `onPress` stays undefined, and the card then leaves out its touchable area.
  const standardCard = (record: Observation) => (
    <ObservationEventSummaryCard
      title={nameInList(record.event_type)}
      summary={summaryForEvent(record)}
      events={[record]}
      note={'note' in record ? record.note : undefined}
      media={'media' in record ? record.media : undefined}
      timestamp={record.timestamp}
      onPress={handleObservationSummaryPress && (() => handleObservationSummaryPress(record))}
      onPressCross={() => remove(record)}
    />
  );

  // `??` falls back only on null or undefined, so a custom renderer can return null for the
  // records it leaves to the standard card.
  return (
    <ReviewPage
      title={title}
      subtitle={subtitle}
      extraWay={{
        text: t('wellbeing_report.vital_signs.add_another_observation'),
        accessibilityLabel: t('spoken.add_another_observation'),
        onPress: handleAdd,
      }}
      ctaText={ctaText}
      onCtaPress={onCtaPress}
      isEmpty={!records.length}
    >
      {records.map((record) => (
        <Fragment key={record.id}>{renderCustomSummary?.(record, remove) ?? standardCard(record)}</Fragment>
      ))}
    </ReviewPage>
  );
}
