import { acceptanceZoneRadius, acceptedAccuracy, isInAcceptanceZone } from './presenceVerification';

const home = { latitude: 52.2, longitude: -1.4 };

it.each([
  { metres: 30, accuracy: 20, radius: 15, expected: true },
  { metres: 40, accuracy: 20, radius: 15, expected: false },
  { metres: 5, accuracy: null, radius: 15, expected: false },
  { metres: 5, accuracy: -1, radius: 15, expected: false },
  { metres: 160, accuracy: 20, radius: '150', expected: true },
  { metres: 300, accuracy: 10, radius: '50', expected: false },
  { metres: 105, accuracy: 10, radius: 0, expected: true },
  // A position that may be a kilometre off speaks for 100 metres only.
  { metres: 240, accuracy: 1000, radius: 100, expected: false },
])('$metres m away, $accuracy m accurate, zone $radius: $expected', (example) => {
  const latitude = home.latitude + example.metres / 111_195;
  const position = { ...home, latitude, accuracy: acceptedAccuracy(example.accuracy) };
  expect(isInAcceptanceZone(position, home, acceptanceZoneRadius(example.radius))).toBe(example.expected);
});
