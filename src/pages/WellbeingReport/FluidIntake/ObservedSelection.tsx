/*
 * Connects the shared observed question to the single drink form: it shows the stored answer,
 * saves a new one and moves on to the route question.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';
import { FluidObservedQuestion } from './FluidObservedQuestion';

function Selection() {
  const { setValue } = useFormContext<FluidIntakeFormValues>();
  return (
    <FluidObservedQuestion
      observed={useWatch<FluidIntakeFormValues, 'observed'>({ name: 'observed' })}
      onAnswer={(observed) => {
        // The answer is saved before the next page opens. False is stored as such and differs from
        // undefined, which means not yet answered.
        setValue('observed', observed);
        NavigationService.navigate(FluidIntakeScreen.FLUID_ROUTE);
      }}
    />
  );
}

export const ObservedSelection = withProfiler(Selection, { name: 'ObservedSelection' });
