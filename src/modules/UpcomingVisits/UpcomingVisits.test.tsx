/*
 * Tests coming visits at three levels: a single visit, the card with a client's next one, and the
 * list for a family member with several people. The first two are drawn from plain props, the last
 * against a test store with permissions, linked people and a connection. The card and the list
 * need a set clock, because what is still to come depends on the time. Times on the screen are
 * expected an hour ahead of the UTC values in the data, as in a British summer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import type { RotaVisit } from '@/domain/rotas';
import { VisitStatus } from '@/domain/visits';
import '@/i18n/i18n';
import { appReturned, changeConnectionStatus } from '@/state/app/appActions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import {
  getMultipleCareRecipientRotasFailure as failure,
  getMultipleCareRecipientRotasSuccess as success,
} from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { loginSuccess } from '@/state/user/userActions';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { setTime } from '../../../test/basics/setTime';
import { createTestStore } from '../../../test/createTestStore';
import { NextVisit } from './NextVisit';
import { NextVisitCard } from './NextVisitCard';
import { UpcomingVisits } from './UpcomingVisits';

/**
 * Runs from 09:05 to 09:50 British time. The id is also the carer's first name, so visit('Ada')
 * shows as Ada Hale and the tests can tell visits apart by the text on the screen.
 */
const visit = (id: string, fields: Partial<RotaVisit> = {}): RotaVisit => ({
  id,
  start_at: '2024-07-04T08:05:00Z',
  end_at: '2024-07-04T08:50:00Z',
  status: VisitStatus.SCHEDULED,
  caregivers: [{ user: { firstname: id, lastname: 'Hale' } }],
  ...fields,
});
// The clock of one test must not reach the next one.
afterEach(() => jest.useRealTimers());

/**
 * A missing text gives false instead of throwing, so absence can be checked too. Two matches do
 * throw, so true also means that the text stands there once.
 */
const isShown = (text: string | RegExp) => !!screen.queryByText(text);

describe('one visit', () => {
  // Wilhelmina and the space make 11 characters: 24 more give 35, which stay whole, and 25 more
  // give 36, of which the last gives way to the dots.
  const long = (lastname: string) => [{ user: { firstname: 'Wilhelmina', lastname } }];
  test.each([
    ['nobody yet', { caregivers: [] }, 'Not yet allocated'],
    ['35 letters', { caregivers: long('x'.repeat(24)) }, `Wilhelmina ${'x'.repeat(24)}`],
    ['36 letters', { caregivers: long('x'.repeat(25)) }, `Wilhelmina ${'x'.repeat(24)}...`],
    ['cancelled', { status: VisitStatus.CANCELLED }, 'Cancelled'],
  ])('%s', (_, fields, text) => {
    render(<NextVisit visit={visit('Ada', fields)} isUpcomingVisitsTab />);
    expect(isShown('Thursday, 4 July 09:05')).toBe(true);
    expect(isShown(text)).toBe(true);
  });
});

test('the card names the next visit, and of several at that moment one to which somebody comes', () => {
  const nobody = visit('nobody', { caregivers: [] });
  // The same instant as 08:05 UTC, written with an offset. Comparing the strings would take it for
  // another time.
  const sameMoment = { start_at: '2024-07-04T09:05:00+01:00' };
  const later = { start_at: '2024-07-04T09:00:00Z' };
  // By default a rota that was synced without an error; each case overrides only what it is about.
  const card = (visits: RotaVisit[], state = {}) => (
    <NextVisitCard
      careRecipient={{ firstname: 'Edith' }}
      upcomingVisits={{ visits, loading: false, error: false, lastSyncAt: '2024-07-04T07:00:00Z', ...state }}
    />
  );
  // Five minutes into the first visit, which is still shown until it ends.
  setTime('2024-07-04T09:10:00+01:00');
  render(card([], { loading: true, lastSyncAt: undefined }));
  // The bars are hidden from screen readers, and the query skips such elements unless told
  // otherwise.
  expect(screen.getByTestId('loading-next-visit', { includeHiddenElements: true })).toBeTruthy();
  expect(isShown(/no future/)).toBe(false);
  screen.rerender(card([nobody, visit('Ada', sameMoment)]));
  expect(isShown('Ada Hale')).toBe(true);
  screen.rerender(card([nobody, visit('Ada', sameMoment)], { loading: true }));
  expect(isShown('Ada Hale')).toBe(true);
  // Ada now comes 55 minutes after the first visit, so that one is named although nobody is
  // allocated to it.
  screen.rerender(card([nobody, visit('Ada', later)]));
  expect(isShown('Not yet allocated')).toBe(true);
  screen.rerender(card([]));
  expect(isShown('There are no future scheduled visits for Edith')).toBe(true);
  // After an error, as without any sync, the whole card is gone, so not even its heading names
  // Edith.
  screen.rerender(card([nobody], { error: true }));
  expect(isShown(/Edith/)).toBe(false);
  screen.rerender(card([], { lastSyncAt: undefined }));
  expect(isShown(/Edith/)).toBe(false);
  // The visit ended at 09:50. The rota had visits but none is left to come, so the card goes
  // rather than say that there are no more.
  setTime('2024-07-04T09:55:00+01:00');
  screen.rerender(card([nobody]));
  expect(isShown(/Edith/)).toBe(false);
  const evening = { start_at: '2024-07-04T17:00:00Z', end_at: '2024-07-04T17:30:00Z' };
  screen.rerender(card([nobody, visit('Ada', evening)]));
  expect(isShown('Ada Hale')).toBe(true);
});

test('a visit that ends while the page is open is not the next one any more', () => {
  jest.useFakeTimers({ now: new Date('2024-07-04T08:30:00Z') });
  const visits = [
    visit('Ada'),
    visit('Bea', { start_at: '2024-07-04T17:00:00Z', end_at: '2024-07-04T17:30:00Z' }),
  ];
  const rota = { visits, loading: false, error: false, lastSyncAt: '2024-07-04T07:00:00Z' };
  render(<NextVisitCard careRecipient={{ firstname: 'Edith' }} upcomingVisits={rota} />);
  expect(isShown('Ada Hale')).toBe(true);
  // From 08:30 to 08:51 UTC, a minute past the end of Ada's visit. No new props are given, so the
  // card has to notice by itself.
  act(() => jest.advanceTimersByTime(21 * 60_000));
  expect(isShown('Bea Hale')).toBe(true);
});

describe('the visits of a family member’s people', () => {
  // The permission for the app is the same for each person; the one for the rota is what the tests
  // vary.
  const rights = (id: string, seesRota: boolean) =>
    [
      RecipientPermissionTemplate.CARE_CIRCLE_APP_VIEW,
      ...(seesRota ? [RecipientPermissionTemplate.TAMSEL_VIEW_CARE_RECIPIENT_ROTA] : []),
    ].map((template) => composePermission(template, id));
  const of = (id: string) => ({ careRecipient: { id } });
  beforeEach(() => setTime('2024-07-04T09:10:00+01:00'));

  // Signs in a family member linked with three people, of whom cy has a rota that may not be seen.
  // The popup layer is drawn too, since the choice of a person opens there.
  function open() {
    const store = createTestStore();
    const permissions = [...rights('ann', true), ...rights('bob', true), ...rights('cy', false)];
    store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } } as never));
    store.dispatch(changeConnectionStatus({ status: true, type: 'wifi' }));
    // Replaces the linked people rather than adding to them, so a later link('ann') leaves ann
    // alone.
    const link = (...ids: string[]) =>
      store.dispatch(getResidentsListSuccess(ids.map((id) => ({ id, firstname: id }))));
    link('ann', 'bob', 'cy');
    // Placed after the set-up, so that its actions are not recorded, and before the render, so
    // that those of the page are.
    const dispatch = jest.spyOn(store, 'dispatch');
    render(
      <Provider store={store}>
        <UpcomingVisits />
        <PopupLayer />
      </Provider>,
    );
    // Gathers the ids from the recorded actions that carry any: ann and bob asked for twice make
    // four entries.
    const asked = () =>
      dispatch.mock.calls.flatMap(([action]) => (action as { recipientIds?: string[] }).recipientIds ?? []);
    return {
      link,
      asked,
      put: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    };
  }

  test('only a download says that there are none', () => {
    const { asked, put } = open();
    const saysNone = () => isShown('No upcoming visits scheduled');
    expect(asked()).toEqual(['ann', 'bob']);
    expect(saysNone()).toBe(false);
    // Neither waiting nor a failure may pass for an empty rota.
    put(failure());
    expect(saysNone()).toBe(false);
    fireEvent.press(screen.getByText('Retry'));
    expect(asked()).toHaveLength(4);
    put(success([], '2024-07-04T08:00:00Z'));
    expect(saysNone()).toBe(true);
  });

  test('after a while in the background they are asked for anew', () => {
    const { asked, put } = open();
    put(appReturned());
    expect(asked()).toHaveLength(4);
  });

  test('the chosen person’s are listed, and the first one’s once that person is gone', () => {
    const { link, put } = open();
    // Both visits arrive together, but only those of ann, the first person, are listed until
    // another is chosen.
    put(success([visit('Ada', of('ann')), visit('Bea', of('bob'))], '2024-07-04T08:00:00Z'));
    expect([isShown('Ada Hale'), isShown('Bea Hale')]).toEqual([true, false]);
    fireEvent.press(screen.getByRole('button', { name: /^Care Recipients/ }));
    expect(screen.queryByRole('radio', { name: 'cy' })).toBeNull();
    fireEvent.press(screen.getByRole('radio', { name: 'bob' }));
    expect([isShown('Ada Hale'), isShown('Bea Hale')]).toEqual([false, true]);
    // bob was chosen and is now gone, so the list falls back to ann. With one person left there is
    // nothing to choose, and the picker goes as well.
    act(() => void link('ann'));
    expect([isShown('Ada Hale'), isShown('Bea Hale')]).toEqual([true, false]);
    expect(screen.queryByRole('button', { name: /^Care Recipients/ })).toBeNull();
  });
});
