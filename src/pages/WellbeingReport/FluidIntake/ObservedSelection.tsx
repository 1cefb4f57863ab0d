import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ObservationStatus } from '@/domain/observationAnswers';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';

function Selection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FluidIntakeFormValues>();
  const observed = useWatch<FluidIntakeFormValues, 'observed'>({ name: 'observed' });
  const choose = (status: string) => {
    setValue('observed', status === ObservationStatus.OBSERVED);
    NavigationService.navigate(FluidIntakeScreen.FLUID_ROUTE);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.fluid_intake.did_you_see_them_drink')}
      description={t('wellbeing_report.fluid_intake.select_observed_or_not')}
      icon={observationIcons.fluid}
      onItemSelected={choose}
    >
      <SelectionItem
        key={ObservationStatus.OBSERVED}
        squareItem
        icon={ObservationStatus.OBSERVED}
        label={t('wellbeing_report.fluid_intake.observed')}
        selected={observed === true}
      />
      <SelectionItem
        key={ObservationStatus.NOT_OBSERVED}
        squareItem
        icon={ObservationStatus.NOT_OBSERVED}
        label={t('wellbeing_report.fluid_intake.not_observed')}
        selected={observed === false}
      />
    </ItemSelectionScreen>
  );
}

export const ObservedSelection = withProfiler(Selection, { name: 'ObservedSelection' });
