// `npm run bench`: how fast the app is, beside its budgets, on a phone four times slower than this computer.
import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium, type Page, type Response } from '@playwright/test';
import { Phone } from '../e2e/Phone';
import { SandboxControl } from '../e2e/SandboxControl';
import playwrightConfig from '../playwright.config';
import { startSandbox } from '../sandbox/server';
import { changedEntries } from '../src/state/persistence/entries';
import { buildApp, buildEmptyPage } from './buildApp';

const slowdown = 4;
const runs = 5;
const startsToCompile = 2;
const patience = { timeout: 120_000 };

const signInPage = '[data-testid="phone-number-input"]';
const visit = '[data-testid^="visit-"]';
const visitPage = '[data-testid="Check in"]';
const confirmation = '[aria-label="Confirm standard check-in"]';
/** Only a recorded check-in opens it. */
const checkOutOpen = '[data-testid="Check out"]:not([aria-disabled="true"])';
const back = '[data-testid="Back"]';
const tab = (name: string) => `[role="tab"][aria-label^="${name}"]`;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
const ms = (value: number) => `${Math.round(value)} ms`;
const row = (what: string, measured: string, budget = '') =>
  console.log(`${what.padEnd(56)} ${measured.padStart(8)}   ${budget}`);

async function phoneWith(appFiles: string) {
  const { url, close } = await startSandbox({
    port: 0,
    staticDir: appFiles,
    world: 'large',
    log: () => undefined,
  });
  // With a profile on the disk the browser keeps the compiled scripts, as a phone has them from the start.
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  const { launchOptions, ...options } = playwrightConfig.use ?? {};
  const args = [...(launchOptions?.args ?? []), withLinesKnown];
  const context = await chromium.launchPersistentContext(profile, { ...launchOptions, ...options, args });
  const sandbox = new SandboxControl(url);
  return {
    sandbox,
    phone: new Phone(context, sandbox, appFiles, slowdown),
    close: async () => {
      await context.close();
      rmSync(profile, { recursive: true, force: true });
      await close();
    },
  };
}

/**
 * Whoever drives the browser is told the line of each error, also of those that the style library expects: for that the
 * browser would parse the whole script again, which no carer's phone does.
 */
const withLinesKnown = '--js-flags=--no-enable-lazy-source-positions';

/** Milliseconds from the start of the page until something is drawn. */
async function whenShown(page: Page, selector: string) {
  const shown = await page.waitForFunction(
    (wanted) => document.querySelector(wanted) && performance.now(),
    selector,
    patience,
  );
  return Number(await shown.jsonValue());
}

/** What the first sign-in downloads, the tasks of every client last. */
async function worldStored(phone: Phone, sandbox: SandboxControl) {
  const clients = Object.keys((await sandbox.world()).recipients).length;
  const isTask = (key: string) => key.startsWith('tasks/tasksByCareRecipient/');
  while (Object.keys(await phone.stored()).filter(isTask).length < clients) {
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

/** Each start is given the time to end its work, so that the next one finds the scripts compiled. */
async function coldStart(phone: Phone, selector: string) {
  const times: number[] = [];
  for (let run = -startsToCompile; run < runs; run++) {
    await phone.killAndReopen();
    const time = await whenShown(phone.page, selector);
    if (run >= 0) times.push(time);
    await new Promise((resolve) => setTimeout(resolve, 2000));
  }
  return median(times);
}

/** Milliseconds from lifting the finger until something has been drawn. */
async function fromTapUntilShown({ page }: Phone, tapped: string, selector: string) {
  await page.evaluate((wanted) => {
    performance.clearMarks();
    const drawing = new MutationObserver(() => {
      if (!document.querySelector(wanted)) return;
      drawing.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('drawn')));
    });
    const begin = {
      handleEvent() {
        performance.mark('tap');
        drawing.observe(document, { subtree: true, childList: true, attributes: true });
      },
    };
    addEventListener('pointerup', begin, { capture: true, once: true });
  }, selector);
  await page.locator(tapped).last().tap();
  return sinceTap(page, 'drawn');
}

async function sinceTap(page: Page, mark: string) {
  const took = await page.waitForFunction(
    (name) => {
      const [tap, end] = ['tap', name].map((wanted) => performance.getEntriesByName(wanted)[0]?.startTime);
      return tap !== undefined && end !== undefined && end - tap;
    },
    mark,
    patience,
  );
  return Number(await took.jsonValue());
}

/** There and back again; the first time counts like the others. */
async function switching(phone: Phone, there: [string, string], andBack: [string, string]) {
  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    times.push(await fromTapUntilShown(phone, ...there));
    await fromTapUntilShown(phone, ...andBack);
  }
  return median(times);
}

/** What a carer records: milliseconds until it shows, and until it is on the disk. */
async function checkIn(phone: Phone) {
  await phone.page.locator(visitPage).last().tap();
  await phone.page.locator(confirmation).waitFor(patience);
  await phone.page.evaluate(() => {
    const put = IDBObjectStore.prototype.put;
    IDBObjectStore.prototype.put = function (value, key) {
      if (String(key).startsWith('eventSender/buffer')) {
        this.transaction.addEventListener('complete', () => performance.mark('on the disk'));
      }
      return put.call(this, value, key);
    };
  });
  const shown = await fromTapUntilShown(phone, confirmation, checkOutOpen);
  return { shown, onDisk: await sinceTap(phone.page, 'on the disk') };
}

/** Moves a visit to the present, as the app asks before it opens one that is not due. */
async function visitDueNow(sandbox: SandboxControl) {
  const [visit] = Object.values((await sandbox.world()).visits);
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  await sandbox.change({ visits: { [visit!.id]: { start_at: inMinutes(0), end_at: inMinutes(45) } } });
  return `[data-testid="visit-${visit!.id}"]`;
}

/** Kilobytes of compressed JavaScript that the app loads until its first screen shows. */
async function scriptsOfFirstScreen(phone: Phone) {
  const scripts: Promise<number>[] = [];
  const weigh = (response: Response) => {
    if (response.request().resourceType() !== 'script') return;
    scripts.push(response.body().then((body) => gzipSync(body).length));
  };
  phone.context.on('response', weigh);
  await phone.open();
  await whenShown(phone.page, signInPage);
  phone.context.off('response', weigh);
  return (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0) / 1024;
}

const answerInMs = 100;

/** Opens the app with this many events that it recorded offline. */
async function reopenWithEvents(phone: Phone, sandbox: SandboxControl, count: number) {
  const { people, recipients } = await sandbox.world();
  const buffer = Array.from({ length: count }, () => ({
    id: randomUUID(),
    event_type: 'general_observation',
    caregiver_id: Object.keys(people)[0],
    care_recipient_id: Object.keys(recipients)[0],
    visit_id: randomUUID(),
    timestamp: new Date().toISOString(),
    note: 'Had tea and a biscuit, then a short walk in the garden.',
  }));
  await phone.reopenWithStored(Object.fromEntries(changedEntries('eventSender', {}, { buffer }).set));
}

/** What the app adds to the service's answer to each request, while it delivers this many events of the phone. */
async function delivery(phone: Phone, sandbox: SandboxControl, count: number) {
  await sandbox.rule({ path: '/collect$', delayMs: answerInMs });
  const before = (await sandbox.events()).events.length;
  await reopenWithEvents(phone, sandbox, count);
  while ((await sandbox.events()).events.length < before + count) {
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  const times = (await sandbox.requests('/collect$')).slice(-count / 10).map(({ time }) => Date.parse(time));
  const gaps = times.slice(1).map((time, index) => time - times[index]!);
  return median(gaps) - answerInMs;
}

async function main() {
  const [emptyFiles, appFiles] = [buildEmptyPage(), buildApp()];

  const empty = await phoneWith(emptyFiles);
  await empty.phone.open();
  const reference = await coldStart(empty.phone, '#root [dir]');
  await empty.close();
  row('An empty page of the same stack', ms(reference), 'the reference');

  const newcomer = await phoneWith(appFiles);
  const kilobytes = await scriptsOfFirstScreen(newcomer.phone);
  row('JavaScript before the first screen, compressed', `${Math.round(kilobytes)} KB`, '400 KB');
  row('Cold start, signed out, until the sign-in page', ms(await coldStart(newcomer.phone, signInPage)));
  await newcomer.close();

  const { phone, sandbox, close } = await phoneWith(appFiles);
  const dueVisit = await visitDueNow(sandbox);
  await phone.signIn();
  await whenShown(phone.page, visit);
  await worldStored(phone, sandbox);
  const start = await coldStart(phone, visit);
  row(
    'Cold start, signed in, until a visit can be tapped',
    ms(start),
    `${ms(2.5 * reference)}: 2.5 references`,
  );
  const [clients, visits] = [tab('Clients'), tab('Visits')];
  const selected = (wanted: string) => `${wanted}[aria-selected="true"]`;
  const toClients = await switching(phone, [clients, selected(clients)], [visits, visit]);
  row('Tap on another tab until its page is drawn', ms(toClients), '100 ms');
  const toVisit = await switching(phone, [dueVisit, visitPage], [back, selected(visits)]);
  row('Tap on a visit until its page is drawn', ms(toVisit), '100 ms');

  await fromTapUntilShown(phone, dueVisit, visitPage);
  const { shown, onDisk } = await checkIn(phone);
  row('Recording a check-in until it shows', ms(shown), '50 ms');
  row('Recording a check-in until it is on the disk', ms(onDisk), '100 ms');

  const own = await delivery(phone, sandbox, 1000);
  row("1,000 events: the app's part of each request", ms(own), `${ms(answerInMs)}: the service's part`);

  await sandbox.release();
  await sandbox.rule({ path: '/collect$', status: 503, body: {} });
  await reopenWithEvents(phone, sandbox, 10_000);
  await whenShown(phone.page, visit);
  row('Cold start with 10,000 events waiting', ms(await coldStart(phone, visit)), `${ms(start)}: with none`);
  await close();
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
