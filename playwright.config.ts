import { defineConfig, devices } from '@playwright/test';
import { appUrl, serviceUrl } from './e2e/server/urls.ts';
import { findBrowser } from './tools/browser.mjs';

/** End-to-end tests ("journeys") of the exported app in `dist/`, against their own instance of the local service. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.journey.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Tracing is slow, so only the retry of a failed journey is traced. A journey that passes on retry still fails the
  // run.
  retries: 1,
  failOnFlakyTests: true,
  reporter: 'list',
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    ...devices['Desktop Chrome'],
    baseURL: appUrl,
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath: findBrowser() },
    trace: 'on-first-retry',
  },
  webServer: {
    command: 'node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON e2e/server/main.ts',
    url: `${serviceUrl}/_control`,
    // To write a journey against `npm start`, without a build: JOURNEYS_REUSE=1, with its ports side by side.
    reuseExistingServer: Boolean(process.env.JOURNEYS_REUSE),
  },
});
