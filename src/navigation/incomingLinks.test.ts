import { handleIncomingUrlAndDispatchActionIfNeeded } from './incomingLinks';

const webLink = (text: string) => `https://app.test/in?token=${encodeURIComponent(btoa(text))}`;

type Case = [url: string | null, action?: object];

test.each<Case>([
  [null],
  ['orvane://login?token=a%2Bb', { type: 'LOGIN_WITH_TOKEN', token: 'a+b' }],
  ['orvane://login?token=%E0%A4%A'],
  ['orvane://log?token=a', { type: 'HANDLE_DEEP_LINK', url: 'orvane://log?token=a' }],
  [webLink('123456|a1|x'), { type: 'LOGIN_WITH_PASSWORD', password: '123456', agencyId: 'a1' }],
  [webLink('123456|')],
  ['https://app.test/in?token=!!'],
  ['https://app.test/'],
])('%s', (...[url, action]: Case) => {
  const dispatch = jest.fn();
  handleIncomingUrlAndDispatchActionIfNeeded(url, { dispatch } as never);
  expect(dispatch.mock.calls).toEqual(action ? [[action]] : []);
});
