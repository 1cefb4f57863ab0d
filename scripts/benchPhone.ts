// What `npm run bench` measures with.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { Phone } from '../e2e/Phone';
import { SandboxControl } from '../e2e/SandboxControl';
import playwrightConfig from '../playwright.config';
import { startSandbox } from '../sandbox/server';

const slowdown = 4;
export const runs = 5;
const startsToCompile = 2;
export const patience = { timeout: 120_000 };

export const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

export async function phoneWith(appFiles: string) {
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
export async function whenShown(page: Page, selector: string) {
  const shown = await page.waitForFunction(
    (wanted) => document.querySelector(wanted) && performance.now(),
    selector,
    patience,
  );
  return Number(await shown.jsonValue());
}

/** An app that was just opened still fetches and stores. */
export const whenSettled = () => new Promise((resolve) => setTimeout(resolve, 2000));

/**
 * Several apps by turns, since no computer is equally fast all the time. Each start is given the time to end its work, so
 * that the next one finds the scripts compiled.
 */
export async function coldStarts(...apps: [phone: Phone, shown: string][]) {
  const times = apps.map((): number[] => []);
  for (let run = -startsToCompile; run < runs; run++) {
    for (const [index, [phone, selector]] of apps.entries()) {
      await phone.killAndReopen();
      const time = await whenShown(phone.page, selector);
      if (run >= 0) times[index]!.push(time);
      await whenSettled();
    }
  }
  return times.map(median);
}

/** Milliseconds from lifting the finger until something has been drawn. */
export async function fromTapUntilShown({ page }: Phone, tapped: string, selector: string) {
  await page.evaluate((wanted) => {
    performance.clearMarks();
    const drawing = new MutationObserver(() => {
      if (!Array.from(document.querySelectorAll(wanted)).some((found) => found.checkVisibility())) return;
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

export async function sinceTap(page: Page, mark: string) {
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
export async function switching(phone: Phone, there: [string, string], andBack: [string, string]) {
  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    times.push(await fromTapUntilShown(phone, ...there));
    await fromTapUntilShown(phone, ...andBack);
  }
  return median(times);
}

/** Opens a page from the one that shows, and leaves it again. */
export async function opening(phone: Phone, tapped: string, selector: string) {
  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    times.push(await fromTapUntilShown(phone, tapped, selector));
    await phone.page.locator('[data-testid="Back"]').last().tap();
    await phone.page
      .locator(selector)
      .first()
      .waitFor({ state: 'detached', ...patience });
  }
  return median(times);
}
