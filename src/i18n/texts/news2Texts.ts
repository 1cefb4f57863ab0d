/*
 * Describes one reading of the score by its key. The table holds a function for each section, and
 * the exported function calls it only once the reading is there.
 */
import { isReading, scoreForSection, type News2FormKeys, type News2Values } from '@/domain/news2';
import { writeNumber } from '@/i18n/language/writeNumber';
import { capitalise } from '@/utils/capitalise';

/* The readings of an early-warning score, in English whatever the app's language. */

const notYetReported = 'Not yet reported';

const descriptions: Partial<Record<string, (values: News2Values) => string | undefined>> = {
  respiratory_rate: (values) => `${values.respiratory_rate} breaths per minute`,
  o2_saturation: (values) => {
    const reading = `${values.o2_saturation}% (${values.o2_scale === 'scale1' ? 'scale 1' : 'scale 2'})`;
    // The saturation cannot always be scored from its own value, and while the score is undefined
    // the text says what is still to be entered.
    const isScored = scoreForSection(values, 'o2_saturation') !== undefined;
    return isScored ? reading : `${reading}, scored once you enter air or oxygen`;
  },
  inspired_oxygen: ({ inspired_oxygen: source }) =>
    source && { breathing_room_air: 'Air', patient_on_oxygen: 'Oxygen' }[source],
  heart_rate: (values) => `${values.heart_rate} beats per minute`,
  systolic_bp: (values) => `${values.systolic_bp} mmHg systolic`,
  consciousness_level: ({ consciousness_level: level = 'alert' }) => capitalise(level),
  body_temperature: ({ body_temperature: degrees = '' }) => `${writeNumber(degrees)} °C`,
};

export function descriptionForSection(values: News2Values, key: string): string {
  // Only the table's own keys count; a plain lookup of "toString" would find the method that
  // objects inherit.
  const describe = Object.hasOwn(descriptions, key) ? descriptions[key] : undefined;
  // The reading is tested first, because the templates would otherwise print "undefined".
  return (isReading(values[key as News2FormKeys]) && describe?.(values)) || notYetReported;
}
