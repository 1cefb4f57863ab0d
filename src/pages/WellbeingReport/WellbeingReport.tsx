/*
 * Builds the stack of the wellbeing report: the report page, where it starts, and one route for
 * each entry of a table. The table maps a section's key to a function that returns its component,
 * and the key itself becomes the route name, so renaming a key changes where navigation has to go.
 * Its type is derived from WellbeingStackScreen, so a key added there does not compile until it
 * gets an entry here or is excluded. The whole stack is rendered inside VisitOnScreen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { isEnhancedFluidObsEnabled } from '@/services/vendors/featureFlags';
import { withProfiler } from '@/services/vendors/withProfiler';
import { defaultNestedScreenOptions, withoutHeader } from '@/ui/header/headerOptions';
import BloodTestsRouter from './BloodTests/BloodTestsRouter';
import ReportSymptomNavigator from './Covid19Symptoms/ReportSymptomNavigator';
import CustomMultipleFluidIntake from './FluidIntake/CustomMultipleFluidIntake';
import MultipleFluidIntake from './FluidIntake/MultipleFluidIntake';
import MultipleFoodIntakeNavigator from './FoodIntake/MultipleFoodIntakeNavigator';
import GeneralRouter from './General/GeneralRouter';
import MedicationTakenNavigator from './MedicationTaken/MedicationTakenNavigator';
import MentalHealthRouter from './MentalHealth/MentalHealthRouter';
import MoodRouter from './Mood/MoodRouter';
import NHSSymptomCheckerStack from './NHS111Covid19SymptomChecker/NHSSymptomCheckerStack';
import PhysicalHealthRouter from './PhysicalHealth/PhysicalHealthRouter';
import ReportPage from './ReportPage';
import { WellbeingStackScreen } from './reportRoutes';
import SeizuresRouter from './Seizures/SeizuresRouter';
import MultipleToiletNavigator from './ToiletVisits/MultipleToiletNavigator';
import UrineTestsRouter from './UrineTests/UrineTestsRouter';
import VitalSignsRouter from './VitalSigns/VitalSignsRouter';
import WeightNavigator from './Weight/WeightNavigator';

/**
 * ReportPage is registered by itself in the stack below; the other three names get no screen from
 * the table.
 */
type Section = Exclude<
  keyof typeof WellbeingStackScreen,
  'ReportPage' | 'MultipleFoodIntake' | 'NHSCovid19SymptomChecker' | 'concern_raised'
>;

/** Asked for when a section is first opened: only then its code runs. */
const sections: Record<Section, () => ComponentType> = {
  mood: () => MoodRouter,
  weight: () => WeightNavigator,
  mental_health: () => MentalHealthRouter,
  physical_health: () => PhysicalHealthRouter,
  general: () => GeneralRouter,
  // The flag is read when the navigator asks for the component, not when this module loads. Both
  // answers are components defined elsewhere, so their identity is stable; one created in this
  // function would be a new type at each call, and React would remount the section and lose its
  // state.
  fluid_intake: () => (isEnhancedFluidObsEnabled() ? CustomMultipleFluidIntake : MultipleFluidIntake),
  toilet_visit_recorded: () => MultipleToiletNavigator,
  blood_tests: () => BloodTestsRouter,
  urine_tests: () => UrineTestsRouter,
  vital_signs: () => VitalSignsRouter,
  seizures: () => SeizuresRouter,
  food_intake: () => MultipleFoodIntakeNavigator,
  medication_taken: () => MedicationTakenNavigator,
  covid_19_symptoms: () => ReportSymptomNavigator,
  // This key is not the NHSCovid19SymptomChecker that Section leaves out; only this one becomes a
  // route here.
  nhs_covid_19_symptom_checker: () => NHSSymptomCheckerStack,
};

/**
 * Made once for the module: a stack created during render would be a new component type each time
 * and would drop the state of its screens.
 */
const Stack = createNativeStackNavigator();

/** The report page and, above it, the section that is open. Each section is a stack in a folder of its own. */
const WellbeingReport = () => (
  <VisitOnScreen>
    <Stack.Navigator
      initialRouteName={WellbeingStackScreen.ReportPage}
      screenOptions={defaultNestedScreenOptions}
    >
      <Stack.Screen name={WellbeingStackScreen.ReportPage} component={ReportPage} />
      {Object.entries(sections).map(([section, getComponent]) => (
        <Stack.Screen key={section} name={section} getComponent={getComponent} options={withoutHeader} />
      ))}
    </Stack.Navigator>
  </VisitOnScreen>
);

export default withProfiler(WellbeingReport, { name: 'WellbeingReport' });
