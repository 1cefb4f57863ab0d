/*
 * Asks by which route the drink was taken and moves on to the choice of drink. The routes come
 * from the tables for the current language, and the answer is stored in the form as a coding, not
 * as a bare code. The stored coding is watched, so an earlier answer is shown as selected when the
 * user returns.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { codingOf, routeIcons, selectRoutes } from '@/i18n/texts/drinkTables';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons, type ObservationIconName } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';

/**
 * Widened to a partial record so that a route code without an icon can be looked up; it gives
 * undefined.
 */
const icons: Partial<Record<string, ObservationIconName>> = routeIcons;

function Route() {
  const { t, i18n } = useTranslation();
  const { setValue } = useFormContext<FluidIntakeFormValues>();
  const chosen = useWatch<FluidIntakeFormValues, 'route'>({ name: 'route' });
  const routes = selectRoutes(i18n.language);
  // The assertion holds because the codes offered as items are taken from this same routes list.
  // The value is set before navigating, so the next page already finds it in the form.
  const choose = (code: string) => {
    setValue('route', codingOf(routes.find((route) => route.code === code)!));
    NavigationService.navigate(FluidIntakeScreen.FLUID_TYPE);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.fluid_intake_route.how_consume')}
      description={t('wellbeing_report.fluid_intake_route.orally_or_device')}
      icon={observationIcons.fluid}
      onItemSelected={choose}
    >
      {routes.map(({ code, display }) => (
        <SelectionItem
          key={code}
          squareItem
          icon={icons[code]}
          label={display}
          selected={chosen?.code === code}
        />
      ))}
    </ItemSelectionScreen>
  );
}

export const FluidRoute = withProfiler(Route, { name: 'FluidRoute' });
