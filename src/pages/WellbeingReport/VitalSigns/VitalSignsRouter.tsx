/*
 * Configures the section for vital signs: its texts, its routes and one form for each kind of
 * reading. Most forms come from `numberForm`, which combines a question, an input and limits with
 * a `toFields` function that names the record's fields. Blood pressure has a form of its own,
 * because it consists of two numbers and a typed note. `readingsSection` turns the whole
 * description into the section's router.
 */
import { ObservationGrouping } from '@/domain/observationGroupings';
import {
  HeartRateInput,
  MAX_BEATS,
  MAX_SATURATION,
  MAX_TEMPERATURE,
  MIN_BEATS,
  MIN_SATURATION,
  OxygenSatsInput,
  TemperatureInput,
} from '@/modules/ReadingInputs/readingInputs';
import { RespirationRateInput } from '@/modules/ReadingInputs/RespirationRateInput';
import { decimalInput } from '../decimalInput';
import { numberForm } from '../numberForm';
import { readingsSection } from '../readingsSection';
import { BloodPressureForm } from './BloodPressureForm';

/**
 * Each key under `readings` is the kind of observation, and its form must produce the fields of
 * that kind: `BloodPressureForm`, for one, is typed for `blood_pressure_observation`. The route
 * names must differ from each other.
 */
export default readingsSection({
  name: 'VitalSignsRouter',
  grouping: ObservationGrouping.vital_signs,
  routes: 'VitalSigns',
  texts: {
    title: 'wellbeing_report.vital_signs.add_vital_sign',
    subtitle: 'wellbeing_report.vital_signs.add_vital_sign_description',
    subtitleOfOneKind: 'wellbeing_report.blood_tests.add_test_result_description',
    finish: 'wellbeing_report.vital_signs.finish_observations',
    // Takes `t` and returns the finished text, whereas the texts above are keys.
    viewAll: (t) => t('wellbeing_report.vital_signs.view_all'),
  },
  area: 'Vital Signs Observations',
  listView: 'Recorded observations list',
  readings: {
    heart_rate_observation: {
      icon: 'pulse_rate',
      route: 'VitalSigns-HeartRateForm',
      screenView: 'Heart rate',
      Form: numberForm({
        title: 'wellbeing_report.heart_rate.what_is_their_heart_rate',
        description: 'wellbeing_report.heart_rate.enter_heart_rate_bpm',
        Input: HeartRateInput,
        range: { min: MIN_BEATS, max: MAX_BEATS },
        // The record gets an empty note, which the other number forms here leave out. The limits
        // come from the same module as the input, so a change there reaches both.
        toFields: (value) => ({ beats_per_minute: value, note: '' }),
      }),
    },
    blood_pressure_observation: {
      icon: 'blood_pressure',
      route: 'VitalSigns-BloodPressureInputFlow',
      screenView: 'Blood pressure',
      Form: BloodPressureForm,
    },
    respiratory_rate_observation: {
      icon: 'respiration_rate',
      route: 'VitalSigns-RespiratoryRateObservation',
      screenView: 'Respiratory rate',
      Form: numberForm({
        title: 'wellbeing_report.vital_signs.respiratory_rate_title',
        description: 'wellbeing_report.vital_signs.respiratory_rate_description',
        Input: RespirationRateInput,
        mustBePositive: true,
        // This form has no range but asks for `mustBePositive`, as its input comes from a module
        // that supplies no limits here.
        toFields: (value) => ({ breaths_per_minute: value }),
      }),
    },
    blood_oxygen_saturation_observation: {
      icon: 'oxygen_saturation',
      route: 'VitalSigns-BloodOxygenSaturationObservation',
      screenView: 'Blood oxygen saturation',
      Form: numberForm({
        title: 'wellbeing_report.vital_signs.blood_oxygen_title',
        description: 'wellbeing_report.vital_signs.blood_oxygen_description',
        Input: OxygenSatsInput,
        range: { min: MIN_SATURATION, max: MAX_SATURATION },
        // The range has a lower limit as well as an upper one, unlike that of the temperature
        // below, which starts at zero.
        toFields: (value) => ({ oxygen_saturation_percent: value }),
      }),
    },
    body_temperature_observation: {
      icon: 'temperature',
      route: 'VitalSigns-BodyTemperatureObservation',
      screenView: 'Body temperature',
      Form: numberForm({
        title: 'wellbeing_report.vital_signs.body_temperature_title',
        description: 'wellbeing_report.vital_signs.body_temperature_description',
        Input: TemperatureInput,
        // Whoever types "37" has not entered too little after the first digit.
        range: { min: 0, max: MAX_TEMPERATURE },
        // 37 and 37.2 are both recorded with a precision of 1; it is a constant and not counted
        // from the text.
        toFields: (value) => ({ temperature_degrees_celsius: value, value_precision: 1 }),
      }),
    },
    exhaled_carbon_dioxide_observation: {
      icon: 'exhaled_carbon_dioxide',
      route: 'VitalSigns-ExhaledCarbonDioxideObservation',
      screenView: 'Exhaled carbon dioxide',
      Form: numberForm({
        title: 'wellbeing_report.vital_signs.exhaled_carbon_dioxide_title',
        description: 'wellbeing_report.vital_signs.exhaled_carbon_dioxide_description',
        Input: decimalInput({
          name: 'wellbeing_report.vital_signs.exhaled_carbon_dioxide_title',
          unit: 'wellbeing_report.units.kpa',
        }),
        // Only this input is built on the spot, from a name and a unit. The name uses the same key
        // as the title, so changing that translation changes both.
        toFields: (value) => ({ co2_partial_pressure_kpa: value, value_precision: 1 }),
      }),
    },
  },
});
