/*
 * Lists what was recorded about toilet visits, with ways to add another, remove one or return to
 * the report. The records and the means to clear them come in as props from the connecting wrapper
 * at the end. Each becomes a card whose title depends on its event type, because the section holds
 * several kinds.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { descriptionForSection } from '@/modules/ObservationRecords/observationSections';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { ReviewPage } from '@/modules/ObservationRecords/ReviewPage';
import { NavigationService } from '@/navigation/navigationService';
import { WellbeingStackPages } from '../reportRoutes';
import { useFirstForm } from '../useFirstForm';
import { MultipleToiletScreen } from './toiletRoutes';

type Props = ObservationProps<'toilet_visit_recorded'>;
/**
 * A union of the section's event types, so fields that only some kinds have need a check of
 * event_type first.
 */
type Toilet = Props['observations'][number];

/**
 * Also the section's starting point when nothing is recorded yet.
 */
function ToiletList({ observations, clearObservations }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const add = () => navigation.navigate(MultipleToiletScreen.SINGLE_TOILET);
  // With an empty list, the way to add is passed on at once, so that the user need not press a
  // button to reach the first form.
  useFirstForm(!observations.length, add);

  /** Seen and unseen visits are alike but for this. */
  const describe = (record: Toilet) => {
    // Summarises this one record by passing a list of one. Only toilet visits have `observed`; if
    // it is false, the translated remark follows after a comma.
    const summary = descriptionForSection('toilet_visit_recorded', [record]);
    return record.event_type === 'toilet_visit_recorded' && !record.observed
      ? `${summary}, ${t('wellbeing_report.fluid_intake.not_observed')}`
      : summary;
  };

  // Passes the record's own event type, as the section mixes several, and matches by id so that
  // others of the same type stay. The user is asked to confirm first.
  const remove = ({ event_type, id }: Toilet) =>
    clearObservations(event_type, (other) => other.id === id, { requireConfirmation: true });

  return (
    <ReviewPage
      title={t('wellbeing_report.multiple_toilet.add_toilet_update')}
      subtitle={t('wellbeing_report.multiple_toilet.add_toilet_update_description')}
      extraWay={{
        text: t('wellbeing_report.multiple_toilet.add_another_observation'),
        accessibilityLabel: t('spoken.add_toilet'),
        onPress: add,
      }}
      ctaText={t('wellbeing_report.multiple_toilet.finish_toilet_update')}
      ctaAccessibilityLabel={t('spoken.submit_toilet')}
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isEmpty={!observations.length}
    >
      {observations.map((record) => {
        // Kept in a variable because it is both shown and compared: a note equal to the summary is
        // left out, or the card would say the same thing twice.
        const summary = describe(record);
        return (
          <ObservationEventSummaryCard
            key={record.id}
            title={t(`wellbeing_report.toilet_event_selection.${record.event_type}`)}
            summary={summary}
            // Of a stoma bag the note is all there is.
            note={record.note === summary ? undefined : record.note}
            timestamp={record.timestamp}
            events={[record]}
            onPressCross={() => remove(record)}
          />
        );
      })}
    </ReviewPage>
  );
}

/**
 * The name stands for the whole section here, although it is also one of the event types within
 * it.
 */
export const MultipleToilet = connectWithObservationProps(ToiletList, 'toilet_visit_recorded');
