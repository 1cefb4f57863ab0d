/*
 * Picks the line for an observation by its event_type. Counts go into translated sentences, while
 * measured values are joined to a fixed unit, decimal ones by way of precisely, which keeps to the
 * precision of the record. A seizure may take two lines, its start and its length. A type without
 * a case raises an error, so a new kind of observation needs a case here before it is listed.
 */
import type { ObservationType, RecordedEvent } from '@/domain/recordedEvents';
import { i18n } from '@/i18n/i18n';
import { writeNumber } from '@/i18n/language/writeNumber';
import { readLength } from '@/i18n/times/dates';
import { readableDateStringWithTime } from '@/i18n/times/deviceDates';
import { formatDecimal } from '@/utils/formatDecimal';

/** What was measured, in a line or two, for the lists in which carers look over what they recorded. */
export function summaryForEvent(event: RecordedEvent<ObservationType>): string {
  switch (event.event_type) {
    // These three have no measured value to show, so the caller gets an empty text and not an
    // error.
    case 'general_observation':
    case 'physical_health_observation':
    case 'mental_health_observation':
      return '';
    case 'mood_observation':
      return i18n.t(`wellbeing_report.mood.${event.mood}`);
    case 'heart_rate_observation':
      return i18n.t('wellbeing_report.heart_rate', { number: event.beats_per_minute });
    case 'respiratory_rate_observation':
      return i18n.t('wellbeing_report.respiratory_rate', { number: event.breaths_per_minute });
    case 'blood_pressure_observation': {
      const { systolic_blood_pressure_mmhg: systolic, diastolic_blood_pressure_mmhg: diastolic } = event;
      // Without a diastolic value the systolic one stands alone: "120 mmHg" instead of "120/80
      // mmHg".
      return `${diastolic == null ? systolic : `${systolic}/${diastolic}`} mmHg`;
    }
    case 'blood_oxygen_saturation_observation':
      return `${event.oxygen_saturation_percent}%`;
    case 'body_temperature_observation':
      return `${precisely(event.temperature_degrees_celsius, event)} ℃`;
    case 'exhaled_carbon_dioxide_observation':
      return `${precisely(event.co2_partial_pressure_kpa, event)} kPa`;
    case 'blood_glucose_observation':
      return `${precisely(event.glucose_mmol_per_litre, event)} mmol/litre`;
    case 'blood_ketones_observation':
    case 'urine_ketones_observation':
      return `${precisely(event.ketones_mmol_per_litre, event)} mmol/litre`;
    case 'blood_coagulation_time_inr_observation':
      return precisely(event.international_normalized_ratio, event);
    case 'seizure_observation':
      return `Started ${readableDateStringWithTime(event.started_at)}${describeLength(event.duration)}`;
    default:
      throw new Error(`Unexpected observation type: ${event.event_type}`);
  }
}

/**
 * A record without value_precision is written with 0 decimals, so a fraction shows only if the
 * record states its precision.
 */
const precisely = (value: number, { value_precision: decimals = 0 }: { value_precision?: number }) =>
  writeNumber(formatDecimal(value, decimals));

/**
 * Brings its own line break, so that a duration which can't be read leaves no empty second line.
 * The pattern has no hours, so these are counted as minutes: an hour and ten minutes gives "70
 * minutes 0 seconds".
 */
function describeLength(duration: string): string {
  const length = readLength(duration);
  return length ? `\nLasted ${length.toFormat("m 'minutes' s 'seconds'")}` : '';
}
