/*
 * Gives the tests a sandbox of web services and one or two phones that use it. Each worker starts
 * one server, and each test resets it to its world before a phone is made. After the test's body,
 * what was found on a phone's pages must be empty.
 */
import { type BrowserContext, expect, test as base } from '@playwright/test';
import { startSandbox } from '../sandbox/server';
import type { WorldName } from '../sandbox/worlds/buildWorld';
import { checkEveryPage } from './accessibility';
import { Phone } from './Phone';
import { SandboxControl } from './SandboxControl';

interface TestFixtures {
  /** The sandbox's data at the start of the test: `test.use({ world: 'large' })`. */
  world: WorldName;
  /** What the web services were sent, and how they are to answer. */
  sandbox: SandboxControl;
  phone: Phone;
  /** That of a second carer. */
  colleague: Phone;
}

interface WorkerFixtures {
  sandboxUrl: string;
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  sandboxUrl: [
    async ({}, use) => {
      // Port 0 lets the system pick a free port, so that workers don't collide.
      const { url, close } = await startSandbox({
        port: 0,
        staticDir: process.env.APP_BUILD,
        log: () => undefined,
      });
      await use(url);
      await close();
    },
    { scope: 'worker' },
  ],
  world: ['day', { option: true }],
  sandbox: async ({ sandboxUrl, world }, use) => {
    const sandbox = new SandboxControl(sandboxUrl);
    // The server outlives the test, so the data of the last one must go first.
    await sandbox.reset(world);
    await use(sandbox);
  },
  phone: ({ context, sandbox }, use) => usePhone(context, sandbox, use),
  colleague: async ({ browser, sandbox }, use) => {
    // A context of its own keeps the second carer's storage and sign-in apart; whoever makes it
    // must close it.
    const context = await browser.newContext();
    await usePhone(context, sandbox, use);
    await context.close();
  },
});

async function usePhone(
  context: BrowserContext,
  sandbox: SandboxControl,
  use: (phone: Phone) => Promise<void>,
) {
  // Both watchers are in place before the phone exists, so they miss none of its pages.
  const findings = await checkEveryPage(context);
  const failures: unknown[] = [];
  context.on('weberror', (failure) => failures.push(failure.error().stack));
  await use(new Phone(context, sandbox, process.env.APP_BUILD ?? ''));
  expect([...findings.values()], 'Everybody can use the pages').toEqual([]);
  expect(failures, 'No error or rejected promise is left to itself').toEqual([]);
}

export { expect };
