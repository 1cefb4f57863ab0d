/*
 * Checks that an address counts as allowed by its parsed origin, not by how its text begins, and
 * that a guarded script obeys the same rule when it runs.
 */
import { guardScript, isAllowedPage } from './webOrigin';

// Parsing drops 443, the default port of https, so that row still matches, while 8443 stays in the
// origin and differs.
test.each([
  ['https://app.example', true],
  ['https://app.example/mobile/?next=1#top', true],
  ['https://app.example:443/', true],
  ['https://app.example.evil.test/', false],
  ['https://app.example@evil.test/', false],
  ['https://evil.test/https://app.example/', false],
  ['https://app.example:8443/', false],
  ['http://app.example/', false],
  ['javascript:alert(1)', false],
  ['data:text/html,hello', false],
  ['about:blank', false],
  ['', false],
])('%s loads: %s', (address, expected) => {
  expect(isAllowedPage(address, 'https://app.example/mobile/')).toBe(expected);
});

test('the script runs in pages of the allowed origin alone', () => {
  const run = (origin: string) => {
    const window = { location: { origin }, token: '' };
    new Function('window', guardScript('window.token = "secret"', 'https://app.example/mobile/'))(window);
    return window.token;
  };
  expect(run('https://app.example')).toBe('secret');
  expect(run('https://app.example.evil.test')).toBe('');
  expect(run('null')).toBe('');
});
