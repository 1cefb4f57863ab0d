// `npm run bench`: how fast the app is, beside its budgets, on a phone four times slower than this computer.
import { randomUUID } from 'node:crypto';
import { gzipSync } from 'node:zlib';
import type { Response } from '@playwright/test';
import type { Phone } from '../e2e/Phone';
import type { SandboxControl } from '../e2e/SandboxControl';
import { changedEntries } from '../src/state/persistence/entries';
import {
  coldStarts,
  fromTapUntilShown,
  median,
  opening,
  patience,
  phoneWith,
  runs,
  sinceTap,
  switching,
  whenSettled,
  whenShown,
} from './benchPhone';
import { buildApp, buildEmptyPage } from './buildApp';

const signInPage = '[data-testid="phone-number-input"]';
const visit = '[data-testid^="visit-"]';
const visitPage = '[data-testid="Check in"]';
const confirmation = '[aria-label^="Confirm standard check-in"]';
/** Only a recorded check-in opens it. */
const checkOutOpen = '[data-testid="Check out"]:not([aria-disabled="true"])';
const reportSection = '[aria-label^="Care log item"]';
const back = '[data-testid="Back"]';
const taskList = '[data-testid="visit-single-tasks-list-item"]';
/**
 * Matches the beginning of the label, so without a name it finds any task card.
 */
const task = (name = '') => `[aria-label^="Care task card, ${name}"]`;
const dose = (name: string) => `[aria-label*="card, ${name}"]`;
const tab = (name: string) => `[role="tab"][aria-label^="${name}"]`;

const ms = (value: number) => `${Math.round(value)} ms`;
/**
 * Pads the columns so that the figures line up. The budget is just printed beside the measurement;
 * exceeding it does not make the run fail.
 */
const row = (what: string, measured: string, budget = '') =>
  console.log(`${what.padEnd(56)} ${measured.padStart(8)}   ${budget}`);

/** What the first sign-in downloads, the tasks of every client last. */
async function worldStored(phone: Phone, sandbox: SandboxControl) {
  const clients = Object.keys((await sandbox.world()).recipients).length;
  // Counts one stored entry per client, 200 in the large world, and looks again every half second
  // until all are there. Measuring earlier would include the download.
  const isTask = (key: string) => key.startsWith('tasks/tasksByCareRecipient/');
  while (Object.keys(await phone.stored()).filter(isTask).length < clients) {
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
}

/** What a carer records: milliseconds until it shows, and until it is on the disk. */
async function checkIn(phone: Phone, dueVisit: string) {
  await fromTapUntilShown(phone, dueVisit, visitPage);
  await phone.page.locator(visitPage).last().tap();
  await phone.page.locator(confirmation).waitFor(patience);
  // Wraps `put` before the measured tap, so that the write it causes is noticed. The mark is set
  // when the transaction completes, not when `put` is called, as only then has the write been
  // committed. The wrapper lives in the page and is gone after a reload.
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
  // Counts from the same tap as `shown`: `fromTapUntilShown` clears old marks before it, and of
  // several writes the first to complete counts.
  return { shown, onDisk: await sinceTap(phone.page, 'on the disk') };
}

/** The same visit again and again: the services never hear of it, and the phone forgets it. */
async function checkIns(phone: Phone, sandbox: SandboxControl, dueVisit: string) {
  // Must be read before the first check-in, since each later round starts again from this state.
  const before = await phone.stored();
  // Refuses the delivery, so that the check-in stays on the phone and the sandbox's visit remains
  // as it was.
  await sandbox.rule({ path: '/collect$', status: 503, body: {} });
  const times = [await checkIn(phone, dueVisit)];
  while (times.length < runs) {
    // Every key stored now is first set to null, then the earlier values are laid over them. With
    // `a` stored before and `a` and `b` now, `a` gets its old value back and `b`, which the
    // check-in added, stays null.
    const forgotten = Object.keys(await phone.stored()).map((key) => [key, null]);
    await phone.reopenWithStored({ ...Object.fromEntries(forgotten), ...before });
    await whenShown(phone.page, dueVisit);
    await whenSettled();
    times.push(await checkIn(phone, dueVisit));
  }
  await sandbox.release();
  // Two separate medians, which may come from different rounds.
  return {
    shown: median(times.map(({ shown }) => shown)),
    onDisk: median(times.map(({ onDisk }) => onDisk)),
  };
}

/** One task after the other, each from its sheet, in a long list: milliseconds until its card says that it is done. */
async function tick(phone: Phone, names: string[]) {
  const times: number[] = [];
  const button = (name: string) => phone.page.getByRole('button', { name }).last();
  // The names must differ, because nothing here undoes a task that is done.
  for (const name of names) {
    await phone.page.locator(task(name)).tap();
    await button('Done').tap();
    await button('Save').waitFor(patience);
    times.push(
      await fromTapUntilShown(phone, 'role=button[name="Save"]', `${task(name)}[aria-label*="Done"]`),
    );
  }
  return median(times);
}

/** Moves a visit to the present, as the app asks before it opens one that is not due. */
async function visitDueNow(sandbox: SandboxControl) {
  // The first visit of the large world, the one with 60 tasks, on which the later measurements
  // rely.
  const [visit] = Object.values((await sandbox.world()).visits);
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  await sandbox.change({ visits: { [visit!.id]: { start_at: inMinutes(0), end_at: inMinutes(45) } } });
  return `[data-testid="visit-${visit!.id}"]`;
}

/** Kilobytes of compressed JavaScript that the app loads until its first screen shows. */
async function scriptsOfFirstScreen(phone: Phone) {
  const scripts: Promise<number>[] = [];
  // Compresses each script again with gzip, so the sum does not depend on how the server sent it.
  // The listener has to be in place before the app opens, or the first scripts would be missed.
  const weigh = (response: Response) => {
    if (response.request().resourceType() !== 'script') return;
    scripts.push(response.body().then((body) => gzipSync(body).length));
  };
  phone.context.on('response', weigh);
  await phone.open();
  await whenShown(phone.page, signInPage);
  phone.context.off('response', weigh);
  // The bodies may still be arriving when the page shows, hence the wait before adding up.
  return (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0) / 1024;
}

/**
 * The sandbox holds back each answer this long during `delivery`, which subtracts it again from
 * the measured gaps.
 */
const answerInMs = 100;

/** Opens the app with this many events that it recorded offline. */
async function reopenWithEvents(phone: Phone, sandbox: SandboxControl, count: number) {
  const { people, recipients } = await sandbox.world();
  // Every event has an id of its own, so none can be taken for a repetition of another.
  const buffer = Array.from({ length: count }, () => ({
    id: randomUUID(),
    event_type: 'general_observation',
    caregiver_id: Object.keys(people)[0],
    care_recipient_id: Object.keys(recipients)[0],
    visit_id: randomUUID(),
    timestamp: new Date().toISOString(),
    note: 'Had tea and a biscuit, then a short walk in the garden.',
  }));
  // The app's own `changedEntries` turns the buffer into stored entries, as a change from nothing
  // to these events, so the benchmark need not know their format.
  await phone.reopenWithStored(Object.fromEntries(changedEntries('eventSender', {}, { buffer }).set));
}

/** What the app adds to the service's answer to each request, while it delivers this many events of the phone. */
async function delivery(phone: Phone, sandbox: SandboxControl, count: number) {
  await sandbox.rule({ path: '/collect$', delayMs: answerInMs });
  // Earlier measurements have left events at the sandbox, so the end is reached at this number
  // plus `count`.
  const before = (await sandbox.events()).events.length;
  await reopenWithEvents(phone, sandbox, count);
  while ((await sandbox.events()).events.length < before + count) {
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  // Looks at the last tenth as many requests as there are events: with 1,000 events, at most the
  // last 100 requests and the 99 gaps between them. A median gap of 130 ms would leave 30 ms for
  // the app.
  const times = (await sandbox.requests('/collect$')).slice(-count / 10).map(({ time }) => Date.parse(time));
  const gaps = times.slice(1).map((time, index) => time - times[index]!);
  return median(gaps) - answerInMs;
}

async function main() {
  const [emptyFiles, appFiles] = [buildEmptyPage(), buildApp()];

  // A phone of its own that never signs in, closed before the signed-in one starts so that they do
  // not compete for the computer.
  const newcomer = await phoneWith(appFiles);
  const kilobytes = await scriptsOfFirstScreen(newcomer.phone);
  row('JavaScript before the first screen, compressed', `${Math.round(kilobytes)} KB`, '400 KB');
  const [signedOut = NaN] = await coldStarts([newcomer.phone, signInPage]);
  row('Cold start, signed out, until the sign-in page', ms(signedOut));
  await newcomer.close();

  const { phone, sandbox, close } = await phoneWith(appFiles);
  // Moved before signing in, so that the phone's first download already has the visit at its new
  // time.
  const dueVisit = await visitDueNow(sandbox);
  await phone.signIn();
  await whenShown(phone.page, visit);
  await worldStored(phone, sandbox);
  const empty = await phoneWith(emptyFiles);
  await empty.phone.open();
  // Measured by turns with the app, so that a slow moment of the computer affects both. The budget
  // follows from it: a reference of 200 ms allows 500 ms.
  const [reference = NaN, start = NaN] = await coldStarts([empty.phone, '#root [dir]'], [phone, visit]);
  await empty.close();
  row('An empty page of the same stack', ms(reference), 'the reference');
  row(
    'Cold start, signed in, until a visit can be tapped',
    ms(start),
    `${ms(2.5 * reference)}: 2.5 references`,
  );
  const [clients, visits] = [tab('Clients'), tab('Visits')];
  const selected = (wanted: string) => `${wanted}[aria-selected="true"]`;
  const toClients = await switching(phone, [clients, selected(clients)], [visits, visit]);
  row('Tap on another tab until its page is drawn', ms(toClients), '100 ms');
  const toLog = await switching(phone, [tab('Log'), '[aria-label^="View care log item"]'], [visits, visit]);
  row('Tap on the care log until its reports are drawn', ms(toLog), '100 ms');
  // Going back must end on the visits tab, where the next round taps the same visit.
  const toVisit = await switching(phone, [dueVisit, visitPage], [back, selected(visits)]);
  row('Tap on a visit until its page is drawn', ms(toVisit), '100 ms');

  // Leaves the phone on the page of the visit, checked in. The measurements down to the ticked
  // tasks continue from there, so their order matters.
  const { shown, onDisk } = await checkIns(phone, sandbox, dueVisit);
  row('Recording a check-in until it shows', ms(shown), '50 ms');
  row('Recording a check-in until it is on the disk', ms(onDisk), `${ms(shown)}: before it shows`);

  const toReport = await opening(phone, '[data-testid="item-visit-care-log"]', reportSection);
  row('Tap on the report until its page is drawn', ms(toReport), '100 ms');
  row('Tap on a list of 60 tasks until it is drawn', ms(await opening(phone, taskList, task())), '100 ms');
  // `opening` has left the list again; this tap opens it for the doses, the cream and the ticked
  // tasks.
  await phone.page.locator(taskList).tap();
  const toDose = await opening(phone, dose('Amlodipine'), '[data-testid="medication-record-dose"]');
  row('Tap on a dose until its page is drawn', ms(toDose), '100 ms');
  const toDrawing = await opening(phone, dose('Emollient'), '[data-testid^="body-map-svg"]');
  row('Tap on a cream until the drawing of the body is there', ms(toDrawing), '100 ms');
  const ticked = await tick(phone, ['Air the hall', 'Dust the study', 'Tidy the porch']);
  row('Recording one of 60 tasks until it shows', ms(ticked), '50 ms');

  const own = await delivery(phone, sandbox, 1000);
  row("1,000 events: the app's part of each request", ms(own), `${ms(answerInMs)}: the service's part`);

  await sandbox.release();
  // With delivery refused, the 10,000 events are still waiting at every one of the cold starts.
  await sandbox.rule({ path: '/collect$', status: 503, body: {} });
  await reopenWithEvents(phone, sandbox, 10_000);
  await whenShown(phone.page, visit);
  const [loaded = NaN] = await coldStarts([phone, visit]);
  row('Cold start with 10,000 events waiting', ms(loaded), `${ms(start)}: with none`);
  await close();
}

// After an error `close` may not have been reached, and an open browser or server would keep the
// process alive; the exit ends it and reports the failure.
main().catch((error) => {
  console.error(error);
  process.exit(1);
});
