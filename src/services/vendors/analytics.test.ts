/*
 * Checks the way of an event from the service to the vendor's client, and the speed figures that
 * it carries along.
 */
import AnalyticsService from './analytics';
import { analyticsClient } from './clients/analyticsClient';
import { firstScreenShown } from './lateClient';
import { requestStatistics } from './requestStatistics';

// The service makes its client at import, and only with both keys set, so they must be there
// before it loads.
jest.mock('@/services/envConfig', () => {
  const settings = jest.requireActual('@/services/envConfig');
  Object.assign(settings.default, { SEGMENT_ANDROID_KEY: 'a', SEGMENT_IOS_KEY: 'b' });
  return settings;
});

afterEach(() => jest.useRealTimers());

test('events wait for the first screen and go out in order; a failing client disturbs nobody', async () => {
  const track = jest.spyOn(analyticsClient, 'track').mockRejectedValueOnce(new Error('Full'));
  const sent = [AnalyticsService.track('Opened', { a: 1 }), AnalyticsService.trackV2('Tapped')];
  // One turn of the timers lets pending promises run, so an event sent too early would show up.
  await new Promise((resolve) => setTimeout(resolve));
  expect(track).not.toHaveBeenCalled();
  firstScreenShown();
  await Promise.all(sent);
  expect(track.mock.calls).toEqual([
    ['Opened [Mobile Apps]', expect.objectContaining({ a: 1 })],
    ['Tapped', expect.anything()],
  ]);
});

test('events tell how fast the services answer, whatever the clock says', () => {
  jest.useFakeTimers({ now: 0 });
  const request = (text: string, ms: number) => {
    const { end, fail } = requestStatistics.start(text);
    jest.setSystemTime(Date.now() + ms);
    return { end, fail };
  };
  request('12345', 2).end('12345'); // 20 bytes in 2 ms
  request('12345', 0).end('12345'); // within one tick of the clock
  request('12345', 10).fail();
  // The scores are 20 / 2 = 10, then 20 with no elapsed time counted as 1 ms, then 1 for the
  // failure, which the average since the start leaves out: (10 + 20) / 2 = 15.
  expect(requestStatistics.getStats()).toEqual({
    network_speed_score_for_last_request: 20,
    average_network_speed_score_since_app_start: 15,
    average_network_speed_score_for_last_50_requests: (10 + 20 + 1) / 3,
  });
  // Enough requests to push the earlier scores out of the last 50; each moves one character, 2
  // bytes, in 1 ms.
  for (let index = 0; index < 100; index++) request('', 1).end('1');
  expect(requestStatistics.getStats().average_network_speed_score_for_last_50_requests).toBe(2);
});
