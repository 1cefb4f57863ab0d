/*
 * Renders the notice against a store and feeds it through the same actions that a server's answer
 * would raise. One test follows a phone link up to the URL handed to the system, the other follows
 * the folding of a client's notice. Both dispatch after the first render, so they also show that
 * the notice appears once its data arrives.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { getAgencyBannerSuccess, getResidentBannerSuccess } from '@/state/banner/bannerActions';
import { loginSuccess } from '@/state/user/userActions';
import { openReportSection, pressText } from '../../../test/openReportSection';
import { AgencyNotice } from './AgencyNotice';

test.each([
  ['DE', '+492031234567'],
  ['GB', '+442031234567'],
])(
  'a number that two countries know is dialled in that of the agency: %s',
  async (agency_country, dialled) => {
    // The second row may get the spy of the first one back, so its recorded calls are cleared
    // before they are compared as a whole list.
    const opened = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
    const store = openReportSection(AgencyNotice);
    await act(async () => {
      store.dispatch(loginSuccess({ identity: { user: { id: 'me', agency_country }, permissions: [] } }));
      // The leading zero gives way to the country's prefix: 0203 1234567 becomes +492031234567 or
      // +442031234567.
      const link = { type: 'tel', value: '0203 1234567' } as const;
      const notice = {
        is_active: true,
        severity: 'HIGH',
        title: 'On call tonight',
        message: '',
        link,
      } as const;
      store.dispatch(getAgencyBannerSuccess(notice));
    });
    await pressText('Call number');
    await waitFor(() => expect(opened.mock.calls).toEqual([[`tel:${dialled}`]]));
  },
);

test('what concerns one client is open at first, and only a tap folds it', async () => {
  const message = 'The dog bites.';
  const store = openReportSection(() => <AgencyNotice careRecipientId="ivy" />);
  const tell = (title: string) =>
    act(
      async () => void store.dispatch(getResidentBannerSuccess('ivy', { is_active: true, title, message })),
    );
  await tell('Mind the dog');
  expect(screen.getByText(message)).toBeTruthy();
  // The title stays on screen when folded, so the same press opens the message again.
  await pressText('Mind the dog');
  expect(screen.queryByText(message)).toBeNull();
  await pressText('Mind the dog');
  expect(screen.getByText(message)).toBeTruthy();
});
