import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { RecordedEvent } from '@/domain/recordedEvents';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { ReviewPage } from '@/modules/ObservationRecords/ReviewPage';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { useSubmission } from '@/ui/Form';
import { WellbeingStackPages } from '../reportRoutes';
import { useFirstForm } from '../useFirstForm';
import { FluidIntakeScreen } from './fluidForm';

type Drink = RecordedEvent<'fluid_intake_observation'>;

function Summary({ observations: drinks, clearObservations }: ObservationProps<'fluid_intake'>) {
  const { t } = useTranslation();
  const { isSubmitted, reopen } = useSubmission();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  const addDrink = () => {
    // What was begun and not recorded is gone on with.
    if (isSubmitted) reopen();
    navigation.navigate(FluidIntakeScreen.FLUID_SELECTION);
  };
  useFirstForm(!drinks.length, addDrink);

  const describe = ({ consumed_volume_ml, observed, route }: Drink) =>
    [
      `${consumed_volume_ml}ml`,
      t(observed ? 'wellbeing_report.fluid_intake.observed' : 'wellbeing_report.fluid_intake.not_observed'),
      route?.coding?.[0]?.display,
    ]
      .filter(Boolean)
      .join(', ');

  return (
    <ReviewPage
      title={t('wellbeing_report.multiple_fluid_intake.submit_drinks')}
      subtitle={t('wellbeing_report.multiple_fluid_intake.have_you_finished')}
      extraWay={{
        text: t('wellbeing_report.multiple_fluid_intake.add_another_observation'),
        accessibilityLabel: 'Add another fluid observation',
        onPress: addDrink,
      }}
      ctaText={t('wellbeing_report.multiple_fluid_intake.submit_drinks_observation')}
      ctaAccessibilityLabel="Submit fluid intake observation"
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isEmpty={!drinks.length}
    >
      {drinks.map((drink) => (
        <ObservationEventSummaryCard
          key={drink.id}
          title={drink.fluid_code?.coding?.[0]?.display || drink.fluid}
          summary={describe(drink)}
          events={[drink]}
          onPressCross={() =>
            clearObservations(drink.event_type, ({ id }) => id === drink.id, { requireConfirmation: true })
          }
        />
      ))}
    </ReviewPage>
  );
}

export const FluidIntakeSummaryScreen = withProfiler(connectWithObservationProps(Summary, 'fluid_intake'), {
  name: 'FluidIntakeSummaryScreen',
});
