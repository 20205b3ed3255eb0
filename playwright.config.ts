import { defineConfig } from '@playwright/test';
import { launchOptions, PHONE_WINDOW } from './e2e/support/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.test.ts',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A test that passes only on a retry is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  workers: '60%',
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: 'dot',
  use: {
    ...PHONE_WINDOW,
    launchOptions: launchOptions(),
    actionTimeout: 15_000,
    screenshot: 'only-on-failure',
  },
});
