/*
 * Records drinks by counting containers instead of naming each drink. One form wraps the whole
 * stack, so the answers about observation, fluid type and counts survive moving between screens
 * and are submitted together from the quantity screen. Submitting turns the counts into one event
 * per container and returns to the summary. The screens reach the form through its context and
 * must stay inside it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { FluidType } from '@/domain/observationAnswers';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Form, useSubmission } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { SelectQuantityScreen } from '../SelectQuantityScreen';
import { MultipleFluidIntakeScreen } from './containerRoutes';
import { type Container, getItems, volumesOf } from './containers';
import { ContainerSummary } from './ContainerSummary';
import { FluidObservedQuestion } from './FluidObservedQuestion';

/**
 * The fields are optional because the form starts empty and fills up screen by screen; submit
 * checks the ones it cannot do without.
 */
interface Values {
  observed?: boolean;
  fluid?: FluidType;
  counts?: Partial<Record<Container, number>>;
}

function ObservedSelection() {
  const { setValue } = useFormContext<Values>();
  return (
    <FluidObservedQuestion
      observed={useWatch<Values, 'observed'>({ name: 'observed' })}
      onAnswer={(observed) => {
        // Stored before navigating, so the answer is in the form whichever way the user goes next.
        // It is watched above, which shows it again on return.
        setValue('observed', observed);
        NavigationService.navigate(MultipleFluidIntakeScreen.FLUID_TYPE);
      }}
    />
  );
}

function FluidTypeSelection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<Values>();
  const chosen = useWatch<Values, 'fluid'>({ name: 'fluid' });
  // The selection screen hands back a plain string. The cast holds because the item keys come from
  // the FluidType values themselves.
  const choose = (fluid: string) => {
    setValue('fluid', fluid as FluidType);
    NavigationService.navigate(MultipleFluidIntakeScreen.FLUID_QUANTITY);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.fluid_intake.type')}
      description={t('wellbeing_report.fluid_intake.default_type')}
      icon={observationIcons.fluid}
      onItemSelected={choose}
    >
      {Object.values(FluidType).map((fluid) => (
        <SelectionItem
          key={fluid}
          squareItem
          icon={fluid}
          label={t(`wellbeing_report.fluid_intake.${fluid}`)}
          selected={chosen === fluid}
        />
      ))}
    </ItemSelectionScreen>
  );
}

/**
 * Counts are copied into the form on each change, and completing the page submits whatever was
 * stored last.
 */
function FluidQuantity() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<Values>();
  const { submit } = useSubmission();
  // The items are built during rendering, not once on load, so their labels use the language in
  // force at that moment.
  return (
    <SelectQuantityScreen
      headerTitle={t('wellbeing_report.fluid_intake_quantity.how_much')}
      headerDescription={t('wellbeing_report.fluid_intake_quantity.choose_size')}
      buttonTitle={t('wellbeing_report.fluid_intake_quantity.add_drinks')}
      submitAccessibilityLabel={t('spoken.add_drinks')}
      items={getItems()}
      onChange={(counts) => setValue('counts', counts)}
      onComplete={() => void submit()}
    />
  );
}

/**
 * Created once at module level; a navigator made during rendering would be a new component each
 * time and lose its screens' state.
 */
const Stack = createNativeStackNavigator();

/** Drinks counted by cups and glasses, where they are not told by name. */
function CountedDrinks({ addObservations }: ObservationProps<'fluid_intake'>) {
  // Adds the events and goes back to the summary, or returns false and records nothing when an
  // answer is missing. The observation is compared with undefined because false, for not observed,
  // is a valid answer. Missing counts become an empty object, which yields no volumes.
  const submit = ({ observed, fluid, counts = {} }: Values) => {
    if (observed === undefined || !fluid) return false;
    // Two cups and one glass become three events of 230, 230 and 250 ml that share the same fluid
    // and observation. They are passed in a single call.
    addObservations(
      volumesOf(counts).map((consumed_volume_ml) => ({
        event_type: 'fluid_intake_observation',
        consumed_volume_ml,
        fluid,
        observed,
      })),
    );
    NavigationService.navigate(MultipleFluidIntakeScreen.MULTIPLE_FLUID_INTAKE);
    return true;
  };
  // A stack without an initial route opens on its first screen, so the summary must stay at the
  // top. The form sits outside the navigator so that the screens share one set of values.
  return (
    <Form<Values> initialValues={{}} onSubmit={submit}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        <Stack.Screen name={MultipleFluidIntakeScreen.MULTIPLE_FLUID_INTAKE} component={ContainerSummary} />
        <Stack.Screen name={MultipleFluidIntakeScreen.FLUID_SELECTION} component={ObservedSelection} />
        <Stack.Screen name={MultipleFluidIntakeScreen.FLUID_TYPE} component={FluidTypeSelection} />
        <Stack.Screen name={MultipleFluidIntakeScreen.FLUID_QUANTITY} component={FluidQuantity} />
      </Stack.Navigator>
    </Form>
  );
}

export default withProfiler(connectWithObservationProps(CountedDrinks, 'fluid_intake'), {
  name: 'MultipleFluidIntake',
});
