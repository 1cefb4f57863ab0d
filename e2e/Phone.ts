import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, Locator, Page } from '@playwright/test';
import type { SandboxControl } from './SandboxControl';

type Entries = Record<string, string>;

/** Has the app's storage, but does not start the app. */
export const besideTheApp = '/favicon.ico';

/**
 * Runs in the page: stops the app for good at the write of an entry whose key begins so and whose text holds this. A busy
 * app may remove the entry without having written that.
 */
function stallAtWrite([prefix, text]: [string, string]) {
  const stall = () => {
    console.log('stalled');
    for (;;);
  };
  const { put, delete: remove } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (value, key) {
    const request = put.call(this, value, key);
    if (String(key).startsWith(prefix) && value.includes(text)) stall();
    return request;
  };
  IDBObjectStore.prototype.delete = function (key) {
    const request = remove.call(this, key);
    if (text && String(key).startsWith(prefix)) stall();
    return request;
  };
}

/**
 * Runs in the page. Journeys tap without reading, faster than any finger: their taps are single ones, like the clicks of a
 * mouse, unless they are told to be hasty.
 */
function tapWithCare() {
  addEventListener(
    'click',
    (tap) => {
      if (tap.pointerType !== 'touch' || 'isHasty' in window) return;
      Object.defineProperties(tap, { pointerType: { value: 'mouse' }, detail: { value: 1 } });
    },
    true,
  );
}

/**
 * Types as a person does: a tap into the field, then key by key. A number takes the place of the one before; another text
 * does so only for whoever selects it first.
 */
export async function typeInto(field: Locator, text: string, { selectsFirst = false } = {}) {
  await field.tap();
  if (selectsFirst) await field.press('ControlOrMeta+a');
  await field.page().keyboard.type(text);
}

/** A carer's phone: its storage outlives the app, which may be killed and opened again. */
export class Phone {
  private current: Page | undefined;
  private offlineStart: { dispose(): Promise<void> } | undefined;

  constructor(
    readonly context: BrowserContext,
    private readonly sandbox: SandboxControl,
    private readonly appFiles: string,
    /** How many times slower than this computer the phone is. */
    private readonly slowdown = 1,
  ) {}

  /** The open app. It is another page after each kill, so don't keep it. */
  get page(): Page {
    if (!this.current) throw new Error('The app is not open: call phone.open()');
    return this.current;
  }

  async open(path = '/') {
    await (await this.anyPage()).goto(this.sandbox.url + path);
  }

  private async anyPage() {
    if (this.current) return this.current;
    this.current = await this.context.newPage();
    await this.current.addInitScript(tapWithCare);
    if (this.slowdown !== 1) {
      const session = await this.context.newCDPSession(this.current);
      await session.send('Emulation.setCPUThrottlingRate', { rate: this.slowdown });
    }
    return this.current;
  }

  /** Ends the app as the system does it: at once, in the middle of whatever it is doing. */
  async kill() {
    const { page } = this;
    const session = await this.context.newCDPSession(page);
    const crashed = page.waitForEvent('crash', { timeout: 0 });
    session.send('Page.crash').catch(() => undefined); // never answered
    await crashed;
    await this.close();
  }

  /** Puts the app away without ending it, or brings it back to the front. */
  show = (state: DocumentVisibilityState) =>
    this.page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);

  private async close() {
    await this.page.close();
    this.current = undefined;
  }

  /** What shows is written a moment later, and read after that. */
  private async killOnceWritten() {
    await this.page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 50)));
    await this.stored();
    await this.kill();
  }

  async killAndReopen(path = '/') {
    await this.killOnceWritten();
    await this.open(path);
  }

  /**
   * Ends the app in the middle of writing an entry whose key begins with `key`, and holds `text`, which `cause` brings
   * about.
   */
  async killWhileWriting(key: string, cause: () => Promise<unknown>, text = '') {
    const page = await this.anyPage();
    await page.addInitScript(stallAtWrite, [key, text] as [string, string]);
    await page.evaluate(stallAtWrite, [key, text] as [string, string]);
    const stalled = page.waitForEvent('console', {
      predicate: (message) => message.text() === 'stalled',
      timeout: 0,
    });
    cause().catch(() => undefined); // the app never gets to answer
    await stalled;
    await this.close(); // nothing of the app runs any more
  }

  /** No service can be reached. The app's own files still open, as they lie on a phone. */
  async goOffline() {
    await this.context.route('**/*', async (route) => {
      const { pathname } = new URL(route.request().url());
      const file = join(this.appFiles, pathname);
      if (route.request().isNavigationRequest())
        await route.fulfill({ path: join(this.appFiles, 'index.html') });
      else if (existsSync(file)) await route.fulfill({ path: file });
      else await route.continue();
    });
    await this.context.setOffline(true);
    const loseSignal = () => {
      Object.defineProperty(navigator, 'onLine', { get: () => false, configurable: true });
      (navigator as unknown as { connection: EventTarget }).connection.dispatchEvent(new Event('change'));
    };
    // Of this some browsers tell only the page that is open, and a busy one tells it later.
    this.offlineStart ??= await this.context.addInitScript(loseSignal);
    await this.current?.evaluate(loseSignal);
  }

  async goOnline() {
    await this.context.setOffline(false);
    await this.offlineStart?.dispose();
    this.offlineStart = undefined;
    await this.page.evaluate(() => {
      Reflect.deleteProperty(navigator, 'onLine');
      (navigator as unknown as { connection: EventTarget }).connection.dispatchEvent(new Event('change'));
    });
    // Files on their way are still handed over.
    await this.context.unrouteAll({ behavior: 'wait' });
  }

  /**
   * Taps as a hurried finger does: again in the same place, so many milliseconds later, whatever lies there by then. For
   * journeys with a clock of their own, which a busy computer doesn't hold up.
   */
  async tapTwice(control: Locator, pause = 150) {
    await control.scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await control.boundingBox())!;
    const tap = () => this.page.touchscreen.tap(x + width / 2, y + height / 2);
    const { clock } = this.context;
    const now = await this.page.evaluate(() => {
      Object.assign(window, { isHasty: true });
      return Date.now();
    });
    await clock.pauseAt(now + 1000);
    await tap();
    await clock.runFor(pause);
    await tap();
    await clock.resume();
    await this.page.evaluate(() => Reflect.deleteProperty(window, 'isHasty'));
  }

  /** Signs in as the first person of the sandbox's world, or as the one with this phone number. */
  async signIn(phoneNumber?: string) {
    const people = Object.values((await this.sandbox.world()).people);
    const person = people.find(({ phone_number }) => !phoneNumber || phone_number === phoneNumber);
    if (!person) throw new Error('Nobody in this world has that phone number');
    const number = `+${person.country_code}${person.phone_number}`;
    if (!this.current) await this.open();
    await typeInto(this.page.getByLabel('Enter your full mobile number'), number);
    await this.page.getByRole('button', { name: 'Send me a code' }).click();
    const code = this.page.getByTestId('login-code-input');
    await code.waitFor();
    await typeInto(code, await this.sandbox.code(number));
    await code.waitFor({ state: 'detached' });
  }

  async createPasscode(passcode: string) {
    const field = this.page.getByTestId('create-passcode-input');
    await typeInto(field, passcode);
    await this.page.getByText('Enter your passcode again').waitFor();
    await typeInto(field, passcode);
  }

  /** A picture of the screen, `dist/shots/<name>.png`. */
  async shot(name: string) {
    await this.page.screenshot({ path: `dist/shots/${name}.png` });
  }

  /** Where on the phone the events lie that have not been sent. */
  unsent = async () =>
    Object.keys(await this.stored()).filter((key) => key.startsWith('eventSender/buffer/'));

  /** The store's entries as they lie on the device, by key. */
  async stored(): Promise<Entries> {
    return this.page.evaluate(
      () =>
        new Promise<Entries>((resolve, reject) => {
          const opening = indexedDB.open('state');
          // The bench's empty page has stored nothing.
          opening.onupgradeneeded = () => opening.result.createObjectStore('entries');
          opening.onerror = () => reject(opening.error);
          opening.onsuccess = () => {
            const database = opening.result;
            const entries = database.transaction('entries').objectStore('entries');
            const [keys, values] = [entries.getAllKeys(), entries.getAll()];
            values.onsuccess = () => {
              database.close();
              resolve(
                Object.fromEntries(keys.result.map((key, index) => [String(key), values.result[index]])),
              );
            };
          };
        }),
    );
  }

  /** Everything that lies in any storage of the browser, as one text. */
  async contents(): Promise<string> {
    return this.page.evaluate(async () => {
      const done = <Result>(request: IDBRequest<Result>) =>
        new Promise<Result>((resolve, reject) => {
          request.onsuccess = () => resolve(request.result);
          request.onerror = () => reject(request.error);
        });
      const found: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
      for (const { name = '' } of await indexedDB.databases()) {
        const database = await done(indexedDB.open(name));
        for (const store of Array.from(database.objectStoreNames)) {
          const items = database.transaction(store).objectStore(store);
          found.push(await Promise.all([done(items.getAllKeys()), done(items.getAll())]));
        }
        database.close();
      }
      for (const name of await caches.keys()) {
        const cache = await caches.open(name);
        for (const request of await cache.keys()) {
          found.push(request.url, await (await cache.match(request))?.text());
        }
      }
      return JSON.stringify(found);
    });
  }

  /** Replaces entries while the app is closed (`null` removes one), then opens it. */
  async reopenWithStored(changes: Record<string, string | null>, path = '/') {
    if (this.current) await this.killOnceWritten();
    await this.open(besideTheApp);
    await this.page.evaluate(
      (list) =>
        new Promise<void>((resolve, reject) => {
          const opening = indexedDB.open('state');
          opening.onupgradeneeded = () => opening.result.createObjectStore('entries');
          opening.onerror = () => reject(opening.error);
          opening.onsuccess = () => {
            const transaction = opening.result.transaction('entries', 'readwrite');
            const entries = transaction.objectStore('entries');
            for (const [key, value] of list) {
              if (value === null) entries.delete(key);
              else entries.put(value, key);
            }
            transaction.oncomplete = () => {
              opening.result.close();
              resolve();
            };
          };
        }),
      Object.entries(changes),
    );
    await this.open(path);
  }
}
