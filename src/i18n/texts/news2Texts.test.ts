/*
 * Checks the description of each reading, once from a full set of values and once from an empty
 * one.
 */
import type { News2Values } from '@/domain/news2';
import { descriptionForSection } from './news2Texts';

/**
 * Air is filled in, so the saturation can be scored and its text carries no hint about what to
 * enter.
 */
const values: News2Values = {
  respiratory_rate: 16,
  o2_scale: 'scale1',
  o2_saturation: 97,
  inspired_oxygen: 'breathing_room_air',
  systolic_bp: 120,
  heart_rate: 70,
  consciousness_level: 'alert',
  body_temperature: 37,
};

test.each([
  ['respiratory_rate', '16 breaths per minute'],
  ['o2_saturation', '97% (scale 1)'],
  ['inspired_oxygen', 'Air'],
  ['systolic_bp', '120 mmHg systolic'],
  ['heart_rate', '70 beats per minute'],
  ['consciousness_level', 'Alert'],
  ['body_temperature', '37 °C'],
  ['toString', 'Not yet reported'],
])('%s is described', (key, text) => {
  // `toString` exists on every object, and this row shows that an inherited name is not taken for
  // a reading.
  expect([descriptionForSection(values, key), descriptionForSection({}, key)]).toEqual([
    text,
    'Not yet reported',
  ]);
});
