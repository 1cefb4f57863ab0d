/*
 * Lets the user choose what kind of toilet event to report and opens the form for it. The
 * selection is the first screen of a stack, and every form is a further screen whose route name is
 * the kind itself. The newer visit flow is the exception: it has a route of its own and no item in
 * the list, and is reached through the ordinary toilet visit item when its feature flag is on.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { isNewToiletVisitFlowEnabled } from '@/services/vendors/featureFlags';
import { defaultNestedScreenOptions, withoutHeader } from '@/ui/header/headerOptions';
import { CatheterNavigator } from './CatheterNavigator';
import { IncontinencePadNavigator } from './IncontinencePadNavigator';
import { StomaBagNavigator } from './StomaBagNavigator';
import { StoolChartNavigator } from './StoolChart/StoolChartNavigator';
import { TOILET_VISIT_RECORDED_V2_SCREEN_NAME, type ToiletKind, toiletKinds } from './toiletRoutes';
import { ToiletVisitNavigator } from './ToiletVisitNavigator';

/**
 * `satisfies` makes the compiler demand an icon for every kind while the exact icon names are kept
 * as types.
 */
const icons = {
  toilet_visit_recorded: 'toilet',
  catheter_observation: 'catheter',
  incontinence_pad_observation: 'incontinencePad',
  stoma_bag_observation: 'stoma',
} as const satisfies Record<ToiletKind, string>;

function ToiletObservationSelection() {
  const { t } = useTranslation();
  const open = (kind: string) => {
    // The flag is read at the tap, not when the list is drawn. With it on, `toilet_visit_recorded`
    // opens `toilet_visit_recorded_v2`; `catheter_observation` opens its own route either way.
    const usesStoolChart = kind === 'toilet_visit_recorded' && isNewToiletVisitFlowEnabled();
    NavigationService.navigate(usesStoolChart ? TOILET_VISIT_RECORDED_V2_SCREEN_NAME : kind);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.toilet_event_selection.what_to_report')}
      description={t('wellbeing_report.toilet_event_selection.select_from_options')}
      icon={observationIcons.toilet}
      onItemSelected={open}
    >
      {toiletKinds.map((kind) => (
        <SelectionItem
          key={kind}
          squareItem
          icon={icons[kind]}
          label={t(`wellbeing_report.toilet_event_selection.${kind}`)}
        />
      ))}
    </ItemSelectionScreen>
  );
}

const Stack = createNativeStackNavigator();

/**
 * The keys become the route names, so each entry of `toiletKinds` needs one here. The compiler
 * does not check this: a kind without a flow would appear in the list but have no screen to open.
 */
const flows = {
  catheter_observation: CatheterNavigator,
  toilet_visit_recorded: ToiletVisitNavigator,
  [TOILET_VISIT_RECORDED_V2_SCREEN_NAME]: StoolChartNavigator,
  incontinence_pad_observation: IncontinencePadNavigator,
  stoma_bag_observation: StomaBagNavigator,
};

/** What is to be reported, and the form for it. */
export const ToiletEventNavigator = () => (
  <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
    <Stack.Screen name="ToiletEventSelection" component={ToiletObservationSelection} />
    {Object.entries(flows).map(([kind, component]) => (
      <Stack.Screen key={kind} name={kind} component={component} options={withoutHeader} />
    ))}
  </Stack.Navigator>
);
