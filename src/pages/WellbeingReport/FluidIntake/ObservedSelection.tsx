import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { ObservedQuestion } from '../ObservedQuestion';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';

function Selection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FluidIntakeFormValues>();
  return (
    <ObservedQuestion
      title={t('wellbeing_report.fluid_intake.did_you_see_them_drink')}
      description={t('wellbeing_report.fluid_intake.select_observed_or_not')}
      icon={observationIcons.fluid}
      observedLabel={t('wellbeing_report.fluid_intake.observed')}
      notObservedLabel={t('wellbeing_report.fluid_intake.not_observed')}
      observed={useWatch<FluidIntakeFormValues, 'observed'>({ name: 'observed' })}
      onAnswer={(observed) => {
        setValue('observed', observed);
        NavigationService.navigate(FluidIntakeScreen.FLUID_ROUTE);
      }}
    />
  );
}

export const ObservedSelection = withProfiler(Selection, { name: 'ObservedSelection' });
