/*
 * Feeds readTaskInstances incomplete and malformed entries, to show which gaps are filled, which
 * entries are dropped and that a whole record comes through unchanged.
 */
import { exampleDose, exampleTask } from '../../test/basics/exampleTasks';
import { readTaskInstances } from './taskInstances';

test('a dose stays on the lists whatever its record lacks', () => {
  // What remains in dose still has the ids and the time, without which the entry would be dropped
  // instead of filled in.
  const { product, time_slot, events, ...dose } = exampleDose();
  const read = (fields: object) => readTaskInstances([{ ...dose, ...fields }])[0];
  expect(read({})).toEqual({ ...dose, product: { full_name: '–' }, time_slot: 'ANYTIME', events: [] });
  // BREAKFAST is no value of TimeSlot, so it becomes ANYTIME, and the null event is filtered out.
  expect(read({ product: { vtm_name: 'Ramipril' }, time_slot: 'BREAKFAST', events: [null] })).toEqual(
    expect.objectContaining({
      product: { vtm_name: 'Ramipril', full_name: 'Ramipril' },
      time_slot: 'ANYTIME',
      events: [],
    }),
  );
  expect(read({ product, time_slot, events })).toEqual(exampleDose());
});

test('what is no task takes no other away', () => {
  const task = exampleTask();
  // The object with only an id fails for want of care_recipient_id, and 'soon' because Date.parse
  // gives NaN.
  expect(readTaskInstances([null, 'task', { id: 't2' }, { ...task, timestamp: 'soon' }, task])).toEqual([
    task,
  ]);
});
