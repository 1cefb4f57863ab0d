/*
 * Sums up the drinks recorded so far, first those that were observed and then the others, each
 * under its own heading with one card per type of drink. The observations and the function that
 * clears them come from the connected props. The cards sit inside the review page, which also
 * offers the way to the next drink.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { FluidType } from '@/domain/observationAnswers';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { MultipleFluidIntakeScreen } from './containerRoutes';
import { drinkSummaryFromEvents } from './containers';
import { DrinksReview } from './DrinksReview';

type Props = ObservationProps<'fluid_intake'>;

/** One card for each type of drink. */
function DrinkGroupPerFluid({
  observations,
  clearObservations,
}: Pick<Props, 'observations' | 'clearObservations'>) {
  const { t } = useTranslation();
  // The order of FluidType sets the order of the cards; types without drinks give null. The title
  // is a key built from the type, so a new type needs a translation of its own.
  return Object.values(FluidType).map((fluid) => {
    const group = observations.filter((drink) => drink.fluid === fluid);
    // Taken from the drinks under this heading only. Water that was observed and water that was
    // not are two cards, and the cross of one leaves the other alone.
    const ids = group.map(({ id }) => id);
    return group.length ? (
      <ObservationEventSummaryCard
        key={fluid}
        title={t(`wellbeing_report.multiple_fluid_intake.${fluid}_drinks`)}
        summary={drinkSummaryFromEvents(group)}
        events={group}
        onPressCross={() =>
          clearObservations('fluid_intake_observation', ({ id }) => ids.includes(id), {
            requireConfirmation: true,
          })
        }
      />
    ) : null;
  });
}

function Summary({ observations, clearObservations }: Props) {
  // Each drink lands in exactly one of the two groups; a missing `observed` counts as not
  // observed.
  const groups = [
    ['wellbeing_report.multiple_fluid_intake.observed', observations.filter(({ observed }) => observed)],
    ['wellbeing_report.multiple_fluid_intake.not_observed', observations.filter(({ observed }) => !observed)],
  ] as const;
  // Emptiness is judged over both groups together, so one drink in either is enough to fill the
  // page.
  return (
    <DrinksReview firstStep={MultipleFluidIntakeScreen.FLUID_SELECTION} isEmpty={!observations.length}>
      {groups.map(([title, drinks]) =>
        drinks.length ? (
          <Fragment key={title}>
            <I18nText i18n={title} role="heading" fontWeight="bold" color="darkGray" style={styles.heading} />
            <DrinkGroupPerFluid observations={drinks} clearObservations={clearObservations} />
          </Fragment>
        ) : null,
      )}
    </DrinksReview>
  );
}

/**
 * The wrapper supplies the observations and clearObservations, so the page is used without passing
 * them in.
 */
export const ContainerSummary = connectWithObservationProps(Summary, 'fluid_intake');

const styles = StyleSheet.create({
  heading: { marginTop: theme.space.xs, marginBottom: theme.space.xs, marginHorizontal: theme.space.med },
});
