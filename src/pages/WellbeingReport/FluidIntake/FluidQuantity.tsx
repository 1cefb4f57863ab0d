import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { Button } from '@/ui/Button';
import { FormScrollView } from '@/ui/FormScrollView';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { CustomFluidQuantity } from './CustomFluidQuantity';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';

function Quantity() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FluidIntakeFormValues>();
  const volume = useWatch<FluidIntakeFormValues, 'volume_ml'>({ name: 'volume_ml' });
  return (
    <PageContainer>
      <FormScrollView hasHeader contentContainerStyle={styles.page}>
        <PageHeading
          showActiveVisitInfo
          title={t('wellbeing_report.fluid_intake_quantity.how_much')}
          subtitle={t('wellbeing_report.fluid_intake_quantity.choose_exact_size')}
        />
        <CustomFluidQuantity volume={volume} onChange={(value) => setValue('volume_ml', value)} />
      </FormScrollView>
      <Button
        primary
        floating
        testID="custom-add-drinks-button"
        text={t('wellbeing_report.fluid_intake_quantity.add_volume')}
        clickHandler={() => void NavigationService.navigate(FluidIntakeScreen.FLUID_NOTE)}
      />
    </PageContainer>
  );
}

export const FluidQuantity = withProfiler(Quantity, { name: 'FluidQuantity' });

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
