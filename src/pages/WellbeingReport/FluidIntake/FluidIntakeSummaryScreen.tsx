/*
 * Builds the review page for recorded drinks, with one card per drink. The drinks and the function
 * that clears them come in through connectWithObservationProps under 'fluid_intake', so the page
 * keeps no state of its own. DrinksReview is told which route starts the form and whether the list
 * is empty.
 */
import { useTranslation } from 'react-i18next';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { writeVolume } from '@/i18n/language/writeVolume';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { withProfiler } from '@/services/vendors/withProfiler';
import { DrinksReview } from './DrinksReview';
import { FluidIntakeScreen } from './fluidForm';

type Drink = RecordedEvent<'fluid_intake_observation'>;

function Summary({ observations: drinks, clearObservations }: ObservationProps<'fluid_intake'>) {
  const { t } = useTranslation();
  // Missing parts are dropped before joining, so a drink without a coded route reads as volume and
  // observation, with no stray comma.
  const describe = ({ consumed_volume_ml, observed, route }: Drink) =>
    [
      writeVolume(consumed_volume_ml),
      t(observed ? 'wellbeing_report.fluid_intake.observed' : 'wellbeing_report.fluid_intake.not_observed'),
      route?.coding?.[0]?.display,
    ]
      .filter(Boolean)
      .join(', ');

  // The title prefers the coded name and falls back to the plain fluid field, which is what
  // counted drinks carry. Clearing matches on the id, because other drinks share the same event
  // type.
  return (
    <DrinksReview firstStep={FluidIntakeScreen.FLUID_SELECTION} isEmpty={!drinks.length}>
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
    </DrinksReview>
  );
}

export const FluidIntakeSummaryScreen = withProfiler(connectWithObservationProps(Summary, 'fluid_intake'), {
  name: 'FluidIntakeSummaryScreen',
});
