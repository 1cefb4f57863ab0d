/*
 * Checks which drawing a single event gets, and when a section takes over the drawing of its
 * record.
 */
import { iconSourceForSection } from './iconSources';
import { observationIcons, type ObservationIconName } from './observationIcons';
import { iconSourceForEvent, type IconEvent } from './observationKinds';

// The last two rows have no icon for different reasons: the drink lacks the field that its icon
// depends on, while check_in is not in the table of kinds.
test.each<[ObservationIconName | undefined, IconEvent]>([
  ['incontinencePad', { event_type: 'incontinence_pad_observation', pad_condition: 'dry' }],
  ['lunch', { event_type: 'food_intake_observation', meal: 'meal' }],
  ['cognitive', { event_type: 'mental_health_observation' }],
  ['anxiety', { event_type: 'mental_health_observation', metric: 'anxiety' }],
  ['physical', { event_type: 'physical_health_observation' }],
  [
    'issuesExacerbatedskin',
    { event_type: 'physical_health_observation', trend: 'deteriorating', metric: 'skin' },
  ],
  [undefined, { event_type: 'fluid_intake_observation' }],
  [undefined, { event_type: 'check_in' }],
])('%s', (name, event) => {
  expect(iconSourceForEvent(event)).toBe(name && observationIcons[name]);
});

// The number of records decides, not whether they agree: two sad ones still give the section's own
// icon.
test('one record changes the icon of its section, two do not', () => {
  const sad = { event_type: 'mood_observation', mood: 'sad' };
  expect([[], [sad], [sad, sad]].map((records) => iconSourceForSection('mood', records))).toEqual([
    observationIcons.okay,
    observationIcons.sad,
    observationIcons.okay,
  ]);
});
