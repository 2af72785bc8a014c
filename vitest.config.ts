import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { gameAssets } from './scripts/assets.ts';
import { browserFlags, findBrowser } from './scripts/browser.ts';

const executablePath = findBrowser();

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'node',
          environment: 'node',
          include: ['{src,art,server,scripts}/**/*.test.ts'],
          exclude: ['**/*.draw.test.ts'],
          // On a busy machine the tests that play hundreds of fights take their time.
          testTimeout: 30_000,
        },
      },
      {
        plugins: [gameAssets()],
        publicDir: false,
        test: {
          name: 'draw',
          include: ['src/**/*.draw.test.ts'],
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // Software drawing on a busy machine can let one wait run out.
          retry: 1,
          // The first picture waits for its worker, and that for the modules of all files that start at once.
          expect: { poll: { timeout: 30_000 } },
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 750, height: 1334 },
            provider: playwright({ launchOptions: { ...(executablePath && { executablePath }), args: browserFlags } }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        test: {
          name: 'client',
          environment: 'node',
          include: ['e2e/*.test.ts'],
          globalSetup: 'e2e/bundle.ts',
          testTimeout: 180_000,
          hookTimeout: 180_000,
          retry: 1,
          // These play against the clock: nothing else runs beside them.
          sequence: { groupOrder: 1 },
        },
      },
      {
        test: {
          name: 'screens',
          environment: 'node',
          include: ['e2e/screens/*.test.ts'],
          globalSetup: 'e2e/bundle.ts',
          testTimeout: 180_000,
          hookTimeout: 180_000,
          retry: 1,
          // The files of a worker share one page, in which one player after the other logs in.
          isolate: false,
          maxWorkers: 2,
          sequence: { groupOrder: 2 },
        },
      },
    ],
  },
});
