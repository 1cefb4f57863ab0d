/*
 * Configures the section for urine tests, which has ketones as its single reading.
 * `readingsSection` receives the texts, routes and forms; `numberForm` joins the question to a
 * decimal input, and `toFields` turns the number into fields of the record.
 */
import { ObservationGrouping } from '@/domain/observationGroupings';
import { decimalInput } from '../decimalInput';
import { numberForm } from '../numberForm';
import { readingsSection } from '../readingsSection';

export default readingsSection({
  name: 'UrineTestsRouter',
  grouping: ObservationGrouping.urine_tests,
  routes: 'UrineTests',
  texts: {
    title: 'wellbeing_report.urine_tests.add_test_result',
    subtitle: 'wellbeing_report.urine_tests.add_test_result_description',
    finish: 'wellbeing_report.urine_tests.finish_observations',
    // A function of `t`, unlike the other texts, which are plain translation keys.
    viewAll: (t) => t('wellbeing_report.urine_tests.view_all'),
  },
  area: 'Urine Test Observations',
  readings: {
    urine_ketones_observation: {
      icon: 'urine_ketones',
      route: 'UrineTests-UrineKetonesForm',
      screenView: 'Urine ketones',
      Form: numberForm({
        title: 'wellbeing_report.urine_ketones.what_is_the_urine_ketones_reading',
        description: 'wellbeing_report.urine_ketones.enter_urine_ketones_mmol_per_litre',
        Input: decimalInput({
          name: 'wellbeing_report.urine_tests.urine_ketones_observation',
          unit: 'wellbeing_report.units.mmol_per_litre',
        }),
        // The precision is fixed at 1 and does not follow the number of decimals typed.
        toFields: (value) => ({ ketones_mmol_per_litre: value, value_precision: 1 }),
      }),
    },
  },
});
