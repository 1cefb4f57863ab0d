/*
 * Checks which addresses are moved to a delivery host and which come back untouched, loading the
 * module afresh for each host setting.
 */
import type * as Optimizer from './optimizeImageURL';

/**
 * The module reads its hosts once, while it loads. So the variable is set first and the registry
 * emptied; otherwise the map of an earlier case would still be in use.
 */
function withHosts(hosts: string): typeof Optimizer {
  process.env.EXPO_PUBLIC_IMAGE_DELIVERY_HOSTS = hosts;
  jest.resetModules();
  return jest.requireActual<typeof Optimizer>('./optimizeImageURL');
}

afterAll(() => {
  delete process.env.EXPO_PUBLIC_IMAGE_DELIVERY_HOSTS;
});

// A row whose third value is undefined expects its own address back, through the default of
// `expected`.
test.each([
  ['https://up.example/a/b.jpg', 48, 'https://pics.example/a/b.jpg?w=48'],
  ['https://up.example/a/b.jpg', undefined, 'https://pics.example/a/b.jpg'],
  ['https://up.example/a.jpg?v=2', 48, 'https://pics.example/a.jpg?v=2&w=48'],
  ['https://two.example/a.jpg', 48, 'https://more.example/a.jpg?w=48'],
  ['https://up.example.evil.test/a.jpg', 48, undefined],
  ['https://other.example/up.example/a.jpg', 48, undefined],
  ['file:///data/up.example/a.jpg', 48, undefined],
  ['content://media/1', 48, undefined],
  ['data:image/png;base64,AAAA', 48, undefined],
  ['blob:https://up.example/1', 48, undefined],
])('%s at width %s', (address, width, expected = address) => {
  const { optimizeImageURL } = withHosts('up.example=pics.example, two.example=more.example');
  expect(optimizeImageURL(address, width)).toBe(expected);
});

test('without hosts every address stays', () => {
  expect(withHosts('').optimizeImageURL('https://up.example/a.jpg', 48)).toBe('https://up.example/a.jpg');
});
