/*
 * Configures the report's section for blood glucose, blood ketones and INR, and exports the
 * component that readingsSection builds from it. Each reading brings its icon, route, screen name
 * and form. A form pairs a decimal input with a toFields function, which turns the entered number
 * into the fields of the observation. The route of each reading starts with the value of `routes`.
 */
import { ObservationGrouping } from '@/domain/observationGroupings';
import { decimalInput } from '../decimalInput';
import { numberForm } from '../numberForm';
import { readingsSection } from '../readingsSection';

export default readingsSection({
  name: 'BloodTestsRouter',
  grouping: ObservationGrouping.blood_tests,
  routes: 'BloodTests',
  texts: {
    title: 'wellbeing_report.blood_tests.add_test_result',
    subtitle: 'wellbeing_report.blood_tests.add_test_result_description',
    finish: 'wellbeing_report.blood_tests.finish_observations',
    // Unlike the keys above, this is a function that receives t and returns the finished text.
    viewAll: (t) => t('wellbeing_report.blood_tests.view_all'),
  },
  area: 'Blood Test Observations',
  readings: {
    blood_glucose_observation: {
      icon: 'blood_glucose',
      route: 'BloodTests-BloodGlucoseForm',
      screenView: 'Blood glucose',
      Form: numberForm({
        title: 'wellbeing_report.blood_glucose.what_is_the_blood_glucose_reading',
        description: 'wellbeing_report.blood_glucose.enter_blood_glucose_mmol_per_litre',
        Input: decimalInput({
          name: 'wellbeing_report.blood_tests.blood_glucose_observation',
          unit: 'wellbeing_report.units.mmol_per_litre',
        }),
        // An entry of 5.6 becomes glucose_mmol_per_litre 5.6 with value_precision 1. The field
        // name carries the unit, so it has to agree with the unit shown beside the input.
        toFields: (value) => ({ glucose_mmol_per_litre: value, value_precision: 1 }),
      }),
    },
    blood_ketones_observation: {
      icon: 'blood_ketones',
      route: 'BloodTests-BloodKetonesForm',
      screenView: 'Blood ketones',
      Form: numberForm({
        title: 'wellbeing_report.blood_ketones.what_is_the_blood_ketones_reading',
        description: 'wellbeing_report.blood_ketones.enter_blood_ketones_mmol_per_litre',
        Input: decimalInput({
          name: 'wellbeing_report.blood_tests.blood_ketones_observation',
          unit: 'wellbeing_report.units.mmol_per_litre',
        }),
        // The precision is fixed and does not follow what was typed: 1 and 1.0 give the same
        // fields.
        toFields: (value) => ({ ketones_mmol_per_litre: value, value_precision: 1 }),
      }),
    },
    blood_coagulation_time_inr_observation: {
      icon: 'blood_coagulation_time_inr',
      route: 'BloodTests-BloodCoagulationInrForm',
      screenView: 'International normalized ratio (INR)',
      Form: numberForm({
        title: 'wellbeing_report.blood_coagulation_time_inr.what_is_the_blood_inr_reading',
        description: 'wellbeing_report.blood_coagulation_time_inr.enter_blood_inr_value',
        Input: decimalInput({ name: 'wellbeing_report.blood_tests.blood_coagulation_time_inr_observation' }),
        // INR is a ratio, so neither the input nor the field name has a unit.
        toFields: (value) => ({ international_normalized_ratio: value, value_precision: 1 }),
      }),
    },
  },
});
