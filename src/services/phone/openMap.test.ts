/*
 * Checks the search links that mapAddresses builds from an address, a position or both.
 */
import { mapAddresses } from './openMap';

const coordinates = { latitude: 52.5, longitude: -1.25 };

test.each([
  [{ address: '4 Rise & Co', coordinates }, '4%20Rise%20%26%20Co', '4%20Rise%20%26%20Co&ll=52.5,-1.25'],
  [{ address: '4 Rise' }, '4%20Rise', '4%20Rise'],
  [{ coordinates }, '52.5%2C-1.25', '52.5%2C-1.25&ll=52.5,-1.25'],
])('a map app searches for the address, else the position: %j', (place, google, apple) => {
  // The values come in the order in which mapAddresses lists its keys, so Google must stay before
  // Apple there.
  expect(Object.values(mapAddresses(place))).toEqual([
    `https://www.google.com/maps/search/?api=1&query=${google}`,
    `https://maps.apple.com/?q=${apple}`,
  ]);
});
