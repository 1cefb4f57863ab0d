import { drinkSummaryFromEvents, volumesOf } from './containers';

test.each([
  ['2 cups and 1 glass', [230, 230, 250]],
  ['1 sip, 1 cup and 1 glass', [20, 230, 250]],
  ['2 glasses', [250, 250]],
  ['1 drink', [200]],
])('%s', (summary, volumes) => {
  expect(drinkSummaryFromEvents(volumes.map((consumed_volume_ml) => ({ consumed_volume_ml })))).toBe(summary);
});

test('every container that was counted is a drink', () => {
  expect(volumesOf({ glass: 1, sip: 0, cup: 2 })).toEqual([230, 230, 250]);
});
