/*
 * Feeds addresses to the link handler with a fake store and checks what is dispatched, then tests
 * the parameter parser by itself, for odd input and for speed.
 */
import { getParametersFromUrl, handleIncomingUrlAndDispatchActionIfNeeded } from './incomingLinks';

/**
 * Base64 may contain +, / and =, so it is percent-encoded on top; the handler undoes both in
 * reverse order.
 */
const webLink = (text: string) => `https://app.test/in?token=${encodeURIComponent(btoa(text))}`;

type Case = [url: string | null, action?: object];

// A case without an action expects silence: no address, a broken percent sequence, text that is
// not base64, or a code without an agency.
test.each<Case>([
  [null],
  ['orvane://login?token=a%2Bb', { type: 'LOGIN_WITH_TOKEN', token: 'a+b' }],
  ['orvane://login?token=%E0%A4%A'],
  ['orvane://log?token=a', { type: 'HANDLE_DEEP_LINK', url: 'orvane://log?token=a', hasSwitched: false }],
  [webLink('123456|a1|x'), { type: 'LOGIN_WITH_PASSWORD', password: '123456', agencyId: 'a1' }],
  [webLink('123456|')],
  ['https://app.test/in?token=!!'],
  ['https://app.test/'],
])('%s', (...[url, action]: Case) => {
  const dispatch = jest.fn();
  handleIncomingUrlAndDispatchActionIfNeeded(url, { dispatch } as never);
  expect(dispatch.mock.calls).toEqual(action ? [[action]] : []);
});

test('the parameters of an address, however long somebody made it', () => {
  // The second x wins and keeps its inner equals sign; the empty piece, v without a value and the
  // nameless =u are dropped.
  expect(getParametersFromUrl('orvane://a?x=1&&y=2?z=3&x=4=5&?w=&v&=u')).toEqual({
    x: '4=5',
    y: '2?z=3',
    w: '',
  });
  const start = performance.now();
  for (const text of ['?', '?a', '&a', '?&']) getParametersFromUrl(`orvane://a${text.repeat(5000)}`);
  expect(performance.now() - start).toBeLessThan(1000);
});
