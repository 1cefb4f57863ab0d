import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { descriptionForSection } from '@/i18n/texts/sectionDescriptions';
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
type Toilet = Props['observations'][number];

/** Visits to the toilet of one kind, seen or not, share a card; any other record has its own. */
const groupMatcher = (record: Toilet) =>
  record.event_type === 'toilet_visit_recorded' ? `${record.visit_type} ${record.observed}` : record.id;

function groupRecords(records: Toilet[]) {
  const groups = new Map<string, Toilet[]>();
  for (const record of records) {
    const key = groupMatcher(record);
    groups.set(key, [...(groups.get(key) ?? []), record]);
  }
  return [...groups];
}

function ToiletList({ observations, clearObservations }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const add = () => navigation.navigate(MultipleToiletScreen.SINGLE_TOILET);
  useFirstForm(!observations.length, add);

  /** Seen and unseen visits of one kind have a card each: the carer must tell them apart. */
  const describe = (group: Toilet[]) => {
    const [first] = group;
    const summary = descriptionForSection('toilet_visit_recorded', group);
    return first?.event_type === 'toilet_visit_recorded' && !first.observed
      ? `${summary}, ${t('wellbeing_report.fluid_intake.not_observed')}`
      : summary;
  };

  const remove = (group: Toilet[]) => {
    const ids = group.map(({ id }) => id);
    clearObservations(group[0]!.event_type, ({ id }) => ids.includes(id), { requireConfirmation: true });
  };

  return (
    <ReviewPage
      title={t('wellbeing_report.multiple_toilet.add_toilet_update')}
      subtitle={t('wellbeing_report.multiple_toilet.add_toilet_update_description')}
      extraWay={{
        text: t('wellbeing_report.multiple_toilet.add_another_observation'),
        accessibilityLabel: 'Add another toilet observation',
        onPress: add,
      }}
      ctaText={t('wellbeing_report.multiple_toilet.finish_toilet_update')}
      ctaAccessibilityLabel="Submit toilet observation"
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isEmpty={!observations.length}
    >
      {groupRecords(observations).map(([key, group]) => (
        <ObservationEventSummaryCard
          key={key}
          title={t(`wellbeing_report.toilet_event_selection.${group[0]!.event_type}`)}
          summary={describe(group)}
          events={group}
          onPressCross={() => remove(group)}
        />
      ))}
    </ReviewPage>
  );
}

export const MultipleToilet = connectWithObservationProps(ToiletList, 'toilet_visit_recorded');
