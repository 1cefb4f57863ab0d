/*
 * Shows the billing service's timesheet for a range of days inside a web page, with a native
 * header around it. The range, chosen or the last month, determines the address, and the address
 * drives the rest: a token is read for it, the web page is mounted under it as key, and the header
 * colour is remembered against it. Until the token arrives a loading page shows.
 */
import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getNow } from '@/i18n/times/dates';
import { writeDate } from '@/i18n/times/writeDate';
import { NavigationService } from '@/navigation/navigationService';
import { textSetting } from '@/services/envConfig';
import { buildQuery } from '@/services/requests/http';
import { getTokenForPage } from '@/services/requests/session';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { getCurrentTimezone } from '@/state/user/userSelectors';
import { toDayKey } from '@/ui/dates/calculateMarkedDates';
import { usePageHeader } from '@/ui/header/usePageHeader';
import { WebPage } from '@/ui/media/WebPage';
import { LoadingPage } from '@/ui/page/LoadingPage';
import { PageContainer } from '@/ui/page/PageContainer';
import { HeaderColors } from '@/ui/theme';
import { DatePopup } from './DatePopup';
import { type DateRange, numberOfDays } from './dateRange';

const getHeaderString = ({ start, end }: DateRange) =>
  [start, end].map((day) => writeDate(day, 'shortDate')).join(' - ');

/**
 * Only calendar days enter the address. The default range is built anew at each render, yet the
 * string stays equal until the day turns, so neither the token nor the page is loaded again.
 */
const addressOf = ({ start, end }: DateRange) =>
  textSetting('BILLING_API_URL') +
  `/api/v1/timesheet?${buildQuery({ from: toDayKey(start), until: toDayKey(end) })}`;

/** The access token for the page at this address, read for each anew; nothing until then. */
function useAccessTokenFor(address: string): string | undefined {
  // The token is stored with the address it was read for, so that a later render can tell whether
  // it still fits.
  const [read, setRead] = useState<{ address: string; accessToken: string }>();
  useEffect(() => {
    // Cleared when the address changes or the page unmounts, so a slow answer for an earlier range
    // cannot overwrite the newer one.
    let isWanted = true;
    getTokenForPage().then(
      ({ access_token }) => isWanted && setRead({ address, accessToken: access_token }),
      () => undefined, // Without a token the carer is signed out.
    );
    return () => {
      isWanted = false;
    };
  }, [address]);
  // Right after a change of range the state still holds the previous token. Comparing addresses
  // keeps the new page from opening with it.
  return read?.address === address ? read.accessToken : undefined;
}

/** What a page says of the header; nothing when it speaks of something else. */
function readRecolouring(text: string): boolean | undefined {
  // Throws on text that is no JSON and on 'null', so callers must catch.
  const message = JSON.parse(text) as { type?: unknown; recolourHeader?: unknown };
  return message.type === 'headerRecolour' ? message.recolourHeader === true : undefined;
}

/** The hours that the agency confirmed, as a page of the billing service. */
export default function Timesheet() {
  const { t } = useTranslation();
  const timezone = useSelector(getCurrentTimezone);
  const [selected, setSelected] = useState<DateRange>();
  // Now in the agency's zone: around midnight the last day of the range is the agency's date, not
  // the phone's.
  const now = getNow(timezone);
  const range = selected ?? { start: now.minus({ months: 1 }), end: now };
  const address = addressOf(range);
  const accessToken = useAccessTokenFor(address);
  /** The page that asked for a blue header: the next one begins with a white one. */
  const [blueFor, setBlueFor] = useState<string>();
  // Derived from the address, so a change of range needs no reset of the colour.
  const colours = blueFor === address ? HeaderColors.whiteOnBlue : HeaderColors.blueOnWhite;

  useEffect(() => void AnalyticsService.trackV2('Mobile timesheet viewed'), []);

  // Memoised so that the header gets the same element until something it shows changes. `selected`
  // must stay among the dependencies because `select` compares with it.
  const datePopup = useMemo(() => {
    const select = (chosen?: DateRange) => {
      setSelected(chosen);
      // Going back to the default is not tracked, nor is confirming unchanged days. The comparison
      // is by object: the popup returns the same DateTimes when nothing was pressed, whereas
      // pressing the same days again creates new ones and counts as a change.
      if (!chosen || (chosen.start === selected?.start && chosen.end === selected.end)) return;
      const properties = { number_of_days_in_date_range: numberOfDays(chosen) };
      void AnalyticsService.trackV2('Mobile timesheet date range modified', properties);
    };
    return (
      <DatePopup
        selectedDates={selected}
        setSelectedDates={select}
        iconColor={colours.textColor}
        timezone={timezone}
      />
    );
  }, [selected, colours, timezone]);
  usePageHeader({
    title: getHeaderString(range),
    colours,
    onBack: NavigationService.goBack,
    right: datePopup,
  });

  const handleMessage = (text: string) => {
    try {
      const isBlue = readRecolouring(text);
      // A message with `recolourHeader` false returns the header to white, while one about
      // something else leaves the colour alone.
      if (isBlue !== undefined) setBlueFor(isBlue ? address : undefined);
    } catch (error) {
      // A message that cannot be read is reported and dropped, and the page stays open.
      captureException(new Error('Could not handle message from timesheets webview'), { error });
    }
  };
  return (
    <PageContainer>
      {accessToken ? (
        <WebPage
          key={address}
          testID="timesheet"
          accessibilityLabel={t('profile_page.view_timesheet')}
          uri={address}
          allowedOrigin={textSetting('BILLING_API_URL')}
          headers={{ Authorization: `Bearer ${accessToken}` }}
          onMessage={handleMessage}
          onError={(error_type) => void AnalyticsService.trackV2('Mobile timesheet error', { error_type })}
          renderLoading={() => <LoadingPage title={t('timesheets.loading')} />}
        />
      ) : (
        <LoadingPage title={t('timesheets.loading')} />
      )}
    </PageContainer>
  );
}
