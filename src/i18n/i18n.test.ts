/*
 * Drives the app's shared i18n instance through its language settings and checks the texts and
 * dates that come out. German and French are cut down to a few keys, the Spanish table fails to
 * load, and English is the real one. A choice made with change runs through the settings to the
 * loader; because the instance and Luxon's default locale are shared, English is restored before
 * each test.
 */
import { DateTime, Settings } from 'luxon';
import { setErrorReport } from './errorReports';
import { i18n, textsReady } from './i18n';
import { settings } from './language/localeSettings';
import { exactDate, humanDate } from './times/formats';

// log_out.cancel reaches "Abbrechen" through two nested texts; a key left out here, such as
// global.days, has to come from English.
jest.mock('./tables/de', () => ({
  __esModule: true,
  default: {
    'global.cancel': 'Abbrechen',
    'log_out.cancel': '$t(switch_agency.cancel)',
    'switch_agency.cancel': '$t(global.cancel)',
  },
}));
jest.mock('./tables/fr', () => ({
  __esModule: true,
  default: {
    'care_recipient.list.subtitle_clients': '{{count}} bénéficiaire',
    'care_recipient.list.subtitle_clients_plural': '{{count}} bénéficiaires',
  },
}));
// The factory throws when the table is first imported, so the failure arises inside the loader and
// not while this test file loads.
jest.mock('./tables/es', () => {
  throw new Error('Not reachable');
});

const change = async (tag: string) => {
  settings.change(tag);
  await textsReady();
};

beforeEach(() => change('en-GB'));

test('counts choose the form, also inside a text made of other texts', async () => {
  const clients = (count: number) => i18n.t('care_recipient.list.subtitle_clients', { count });
  // English takes the singular for exactly 1, so 0 reads "0 clients"; French takes it for 0 as
  // well.
  expect([0, 1, 2].map(clients)).toEqual(['0 clients', '1 client', '2 clients']);
  expect(i18n.t('wellbeing_report.report_section.bowel_and_urine_visit', { urines: 2, bowels: 1 })).toBe(
    '2 urine visits and 1 bowel visit',
  );
  await change('fr-FR');
  expect([0, 1, 2].map(clients)).toEqual(['0 bénéficiaire', '1 bénéficiaire', '2 bénéficiaires']);
});

test('typed text is printed, never interpreted', () => {
  const key = 'search_page.no_results_placeholder.could_not_find_results';
  // If interpreted, the first would nest the text in itself, the third would be filled in again,
  // and the last would be HTML-escaped or lose its $1 as a replacement pattern.
  for (const searchText of [`$t(${key})`, '$t(global.cancel)', '{{searchText}}', "<b>O'Neill & $1</b>"]) {
    expect(i18n.t(key, { searchText })).toContain(`matching ${searchText}`);
  }
});

test('a text shows its key when there is none, and its placeholder when the value is missing', () => {
  expect(i18n.t(['notifications.unheard_of_title', 'notifications.default_title'] as never)).toBe(
    i18n.t('notifications.default_title'),
  );
  expect(i18n.t('no.such: text' as never)).toBe('no.such: text');
  expect(i18n.t('global.days')).toBe('{{n}} days');
  // A value passed as undefined prints as nothing, whereas passing no values leaves the
  // placeholder standing.
  expect(i18n.t('global.days', { n: undefined })).toBe(' days');
});

test('a chosen language reaches texts and dates, and English fills its gaps', async () => {
  // The listener formats 4 March 2024 during the event itself, so "Montag" proves that Luxon's
  // locale was set before the texts changed.
  const weekdayWhenRedrawn = jest.fn(() => DateTime.local(2024, 3, 4).toFormat('EEEE'));
  i18n.on('languageChanged', weekdayWhenRedrawn);
  await change('de-DE');
  i18n.off('languageChanged', weekdayWhenRedrawn);
  expect(weekdayWhenRedrawn).toHaveReturnedWith('Montag');
  expect(i18n.t('log_out.cancel')).toBe('Abbrechen');
  expect(i18n.t('global.days', { n: 2 })).toBe('2 days');
  expect(i18n.t('log_out.cancel', { lng: 'en-GB' })).toBe('Cancel');
  await change('it-IT');
  expect(i18n.t('log_out.cancel')).toBe('Cancel');
});

test('of two quick choices the last one holds', async () => {
  settings.change('de-DE');
  settings.change('en-GB');
  await textsReady();
  // textsReady waits for the latest choice alone; this turn of the event loop lets the superseded
  // German one finish, which must change nothing.
  await new Promise(setImmediate);
  expect([i18n.language, Settings.defaultLocale]).toEqual(['en-GB', 'en-GB']);
});

test('a language that cannot be loaded is reported, and the texts stay as they were', async () => {
  const report = jest.fn();
  setErrorReport(report);
  await change('es-ES');
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ message: 'Not reachable' }));
  expect(i18n.t('global.cancel')).toBe('Cancel');
});

describe('formats', () => {
  const agencyTime = (text: string) => DateTime.fromISO(text, { zone: 'Europe/Berlin' });
  const sentAt = (date: unknown) => i18n.t('notifications.datetime_txt', { date, time: '00:30' });
  const readAt = (date: unknown) => i18n.t('notifications.read_at_txt', { date, time: '00:30' });

  beforeAll(() => {
    // The clock stands at 23:30 on 1 March in Berlin. The functions left real keep asynchronous
    // work moving, such as the language change before each test.
    jest.useFakeTimers({
      now: Date.parse('2024-03-01T22:30Z'),
      doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
    });
  });
  afterAll(() => {
    jest.useRealTimers();
  });

  test('a date belongs to the zone of the time beside it', () => {
    expect(sentAt(agencyTime('2024-03-01T23:30Z'))).toBe('Mar 02, 2024 at 00:30');
    expect(sentAt('2024-03-01T23:30Z')).toBe('Mar 01, 2024 at 00:30');
    expect(readAt(agencyTime('2024-03-01T23:30Z'))).toContain('tomorrow at');
    expect(readAt('2024-03-01T23:30Z')).toContain('today at');
    expect(readAt(agencyTime('2024-02-29T22:00Z'))).toContain('Feb 29, 2024 at');
  });

  // Midnight in Berlin falls at 23:00Z, so one minute earlier is still today. Yesterday is written
  // with weekday and date, as in the last row.
  test.each([
    ['2024-03-01T22:59Z', 'today'],
    ['2024-03-01T23:00Z', 'tomorrow'],
    ['2024-03-02T23:00Z', 'Sunday 03 March'],
    ['2024-02-29T22:59Z', 'Thursday 29 February'],
  ])('the day of %s in Berlin reads "%s"', (text, day) => {
    expect(i18n.t('visits_list.no_visits', { date: agencyTime(text) })).toBe(
      `No scheduled visits for ${day}`,
    );
  });

  test.each([
    ['en-GB', 'Mar 04, 2024', 'Monday 04 March'],
    ['de-DE', '4. März 2024', 'Montag, 4. März'],
    ['es-ES', '4 mar 2024', 'lunes, 4 de marzo'],
    ['fr-FR', '4 mars 2024', 'lundi 4 mars'],
  ])('%s writes dates in its own order', (locale, exact, human) => {
    const date = agencyTime('2024-03-04T12:00Z');
    expect([exactDate(date, locale), humanDate(date, locale)]).toEqual([exact, human]);
  });

  // The language given as lng picks the joining word, while the sentence stays English because no
  // loaded table holds it. Spanish "y" becomes "e" before the sound of "Inés".
  test.each([
    [undefined, 'en-GB', ''],
    [['Ann'], 'en-GB', 'Ann'],
    [['Ann', 'Bob', 'Cy'], 'en-GB', 'Ann, Bob and Cy'],
    [['Ana', 'Inés'], 'es-ES', 'Ana e Inés'],
    [['Ann', 'Bob'], 'fr-FR', 'Ann et Bob'],
  ])('names %p in %s: "%s"', (caregiverNames, lng, names) => {
    const text = i18n.t('report_details.card_header.visited_by', { caregiverNames, lng });
    expect(text).toBe(`visited by ${names}`);
  });
});
