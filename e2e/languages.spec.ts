/*
 * Opens the app in German, Spanish and French and looks for English words on its pages. The
 * translation tables give two vocabularies, and a word counts as English when the English table
 * has it and the language's own doesn't. Texts that come from the sandbox's world are cut out
 * first, since they stay as they were written. What is left is gathered by text with the page it
 * was found on, and has to be nothing.
 */
import german from '../src/i18n/tables/de';
import spanish from '../src/i18n/tables/es';
import french from '../src/i18n/tables/fr';
import { englishTexts } from '../test/englishTexts';
import type { World } from '../sandbox/world';
import { Day } from './Day';
import { readEveryPage } from './everyPage';
import { expect, test } from './fixtures';

/** What is English in every language, as the README says. */
const englishPages =
  /^(NEWS2|SBARD|SelectVisitPlan|UnselectVisitPlan|Timesheet|AnnualLeave|Welcome|LiveCareReportsOnBoarding|Support)\b|nhs_covid_19/;
/**
 * Left out for French alone; in the other two languages this page is read like the rest.
 */
const englishInFrench = /FluidIntake-Fluid/;
const englishRecords = /news2|sbard|nhs_covid_19/;
/** Builds for tests have fields and switches of their own. */
const forTests = /^(Test QR code|Enter code|Toggle .*)$/;
/** Words of the other languages that their tables don't hold. */
const sharedWords = ['beta', 'may'];

/**
 * A word is a run of two or more letters, so digits and single letters drop out: "Don't stop 2"
 * gives don and stop. Without any match, match returns null, hence the empty list.
 */
const wordsOf = (text: string) => text.toLowerCase().match(/\p{L}{2,}/gu) ?? [];
/**
 * Placeholders and references to other texts go first, or the names inside them would pass for
 * words of the language.
 */
const vocabularyOf = (texts: Record<string, string>) =>
  new Set(
    wordsOf(
      Object.values(texts)
        .join(' ')
        .replace(/{{.*?}}|\$t\(.*?\)/g, ' '),
    ),
  );

/** Finds whatever the office or a carer has written. */
function writtenIn(world: World): RegExp {
  const written = new Set<string>();
  // JSON.stringify serves only to visit every value at any depth, and its result is dropped. The
  // replacer has to return the value, or nothing below it would be visited.
  JSON.stringify(world, (_, value: unknown) => {
    // Cut where a page may show the pieces apart: "- **Tea**\nNo sugar" leaves "Tea" and "No
    // sugar".
    const lines = typeof value === 'string' ? value.split(/{{.*?}}|\n|\*\*|^- /m) : [];
    for (const line of lines) if (/\p{L}{2}/u.test(line)) written.add(line.trim());
    return value;
  });
  // An alternation takes the first text that fits. With "Tea" ahead of "Tea with milk", the words
  // "with milk" would stay behind and count as English.
  const longestFirst = [...written].sort((one, other) => other.length - one.length);
  const texts = longestFirst.map((text) => text.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&'));
  // The lookarounds keep to whole words, so "Tea" isn't cut out of "Team". Unlike \b they know
  // letters with accents too.
  return new RegExp(`(?<!\\p{L})(${texts.join('|')})(?!\\p{L})`, 'gu');
}

/** Parameters with which every page has something to show. */
function parametersIn(day: Day): Parameters<typeof readEveryPage>[0] {
  const { people, recipients, tasks, visits, shifts, messages } = day.world;
  const dose = (client: string, time: string, product: string) => {
    const { care_recipient_id, taskIds } = day.visit(client, time);
    // Searches the task's whole JSON, so a product's name and a type such as BLISTER both work, as
    // long as the case is right.
    const isMeant = (id: string) => JSON.stringify(tasks[id]).includes(product);
    return { careRecipientId: care_recipient_id, doseIds: taskIds.filter(isMeant) };
  };
  const { id: visitId, care_recipient_id: careRecipientId, agency_id: agencyId } = day.visit('Ivy', '07:30');
  const edith = day.visit('Edith', '09:00').care_recipient_id;
  const isReported = ({ care_recipient_id, start_at }: (typeof visits)[string]) =>
    care_recipient_id === edith && start_at.startsWith('2026-05-11');
  const [shift] = Object.values(shifts);
  const pack = dose('George', '09:00', 'BLISTER');
  // The first object holds parameters by their own names, the second holds those that differ for a
  // page, under the name of that page.
  return [
    {
      ...dose('Ivy', '07:30', 'Amlodipine'),
      recipientId: careRecipientId,
      fullname: 'Ivy Marlowe',
      visitId,
      visitPlanId: visitId,
      agencyId,
      verificationType: 'check_in',
      durationDiscrepancy: 20,
      returnScreen: 'VisitPage',
      returnScreenParams: { careRecipientId },
      date: '2026-05-12',
      sessionName: 'MORNING',
      count: 1,
      categoryId: '278906000',
      fileId: recipients[careRecipientId]!.carePlan.files[0]!.care_plan_item_id,
      type: 'personal_care_needs',
      name: 'Personal care',
      assessmentType: { type: 'personal_care_needs', name: 'Personal care' },
      title: 'Mara Ellison',
      caregiver: Object.values(people)[0],
      images: [],
      notificationId: Object.keys(messages)[0],
      shiftId: shift!.id,
      shiftName: shift!.name,
    },
    {
      PermissionPrompt: { type: 'Camera' },
      Concerns: { view: 'view:front', selectedSite: 'FACE' },
      BodyMapMedicationDetails: dose('Edith', '09:00', 'Zinc'),
      BlisterPackDetails: pack,
      RecordBlisterPackDose: pack,
      ReportDetails: { careRecipientId: edith, reportId: Object.values(visits).find(isReported)!.id },
      Waterlow: { assessmentType: { type: 'waterlow', name: 'Waterlow' } },
    },
  ];
}

for (const [language, texts] of Object.entries({ Deutsch: german, Español: spanish, Français: french })) {
  test(`${language}: no page speaks English`, async ({ phone, sandbox }) => {
    const day = await Day.begin(phone, sandbox, '07:32', { areTasksOpen: true });
    const { events } = await sandbox.world();
    await sandbox.change({ events: events.filter(({ event_type }) => !englishRecords.test(event_type)) });
    await phone.signIn();
    await day.open(day.visit('Ivy', '07:30'));
    await day.checkIn();
    await day.back();
    await day.button('View profile page').tap();
    await day.page.getByRole('combobox', { name: 'Language' }).tap();
    await day.page.getByRole('radio', { name: language }).tap();
    // Seeing a text of the chosen table shows that the switch is done before the pages are read.
    await expect(day.page.getByText(texts['profile_page.personal_details'])).toBeVisible();

    // The function runs in the browser, so it can't reach anything outside itself, and its
    // argument must survive being serialised.
    const pages = await day.page.evaluate(readEveryPage, parametersIn(day));
    // Without this, a run in which hardly a page opened would find no English and pass.
    expect(pages.filter(({ isOpen }) => isOpen).length).toBeGreaterThan(150);
    const ownWords = new Set([...vocabularyOf(texts), ...sharedWords]);
    const english = new Set([...vocabularyOf(englishTexts)].filter((word) => !ownWords.has(word)));
    const written = writtenIn(await sandbox.world());
    const isEnglish = ({ path }: (typeof pages)[number]) =>
      englishPages.test(path) || (texts === french && englishInFrench.test(path));
    const found = new Map<string, string>();
    for (const page of pages.filter((one) => !isEnglish(one))) {
      for (const text of page.texts) {
        if (forTests.test(text) || found.has(text)) continue;
        // A space takes the place of each written text, so that the words around it don't grow
        // together. One English word is enough to report the text.
        if (wordsOf(text.replace(written, ' ')).some((word) => english.has(word))) found.set(text, page.path);
      }
    }
    expect(Object.fromEntries(found)).toEqual({});
  });
}
