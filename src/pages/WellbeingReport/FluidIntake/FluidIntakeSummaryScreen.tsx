import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { EventType } from '@/domain/eventTypes';
import { ObservationGrouping } from '@/domain/observationGroupings';
import type { RecordedEvent } from '@/domain/recordedEvents';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { Button } from '@/ui/Button';
import { useSubmission } from '@/ui/Form';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { theme } from '@/ui/theme';
import { WellbeingStackPages } from '../reportRoutes';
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
  const beginFirst = useEffectEvent(() => {
    if (!drinks.length) addDrink();
  });
  useLayoutEffect(() => beginFirst(), []);

  const describe = ({ consumed_volume_ml, observed, route }: Drink) =>
    [
      `${consumed_volume_ml}ml`,
      t(observed ? 'wellbeing_report.fluid_intake.observed' : 'wellbeing_report.fluid_intake.not_observed'),
      route?.coding?.[0]?.display,
    ]
      .filter(Boolean)
      .join(', ');

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page}>
        <PageHeading
          showActiveVisitInfo
          title={t('wellbeing_report.multiple_fluid_intake.submit_drinks')}
          subtitle={t('wellbeing_report.multiple_fluid_intake.have_you_finished')}
        />
        {drinks.map((drink) => (
          <ObservationEventSummaryCard
            key={drink.id}
            title={drink.fluid_code?.coding?.[0]?.display || drink.fluid}
            summary={describe(drink)}
            events={[drink]}
            onPressCross={() =>
              clearObservations(EventType.fluid_intake_observation, ({ id }) => id === drink.id, {
                requireConfirmation: true,
              })
            }
          />
        ))}
        <OutlinedButton
          accessibilityLabel="Add another fluid observation"
          onPress={addDrink}
          style={styles.add}
        >
          {t('wellbeing_report.multiple_fluid_intake.add_another_observation')}
        </OutlinedButton>
      </ScrollView>
      <Button
        primary
        floating
        text={t('wellbeing_report.multiple_fluid_intake.submit_drinks_observation')}
        accessibilityLabel="Submit fluid intake observation"
        disabled={!drinks.length}
        clickHandler={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      />
    </PageContainer>
  );
}

export const FluidIntakeSummaryScreen = withProfiler(
  connectWithObservationProps(Summary, ObservationGrouping.fluid_intake),
  { name: 'FluidIntakeSummaryScreen' },
);

const styles = StyleSheet.create({
  // The last card can be scrolled out from under the floating button.
  page: { paddingBottom: theme.space.ctaHeight + theme.space.xl },
  add: { marginHorizontal: theme.space.med },
});
