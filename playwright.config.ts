import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/findChromium';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/globalSetup.ts',
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 2 : 0,
  forbidOnly: !!process.env.CI,
  reporter: process.env.CI ? [['dot']] : [['list']],
  // These end only what hangs: on a busy machine each step takes many times longer.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    permissions: ['geolocation', 'camera', 'notifications'],
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    // A journey that is traced takes half as long again.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--use-fake-device-for-media-stream'],
    },
  },
});
