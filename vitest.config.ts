import { type PlaywrightProviderOptions, playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { browserFlags, findBrowser } from './scripts/browser.ts';

const executablePath = findBrowser();

/** Each file's page loads up to a thousand small modules, for which caches and streaming cost more than they save. */
const moduleFlags = ['--disable-features=BackgroundResourceFetch,ScriptStreaming', '--blink-settings=v8CacheOptions=1'];

const chromiumWith = (contextOptions: PlaywrightProviderOptions['contextOptions'] = {}) =>
  playwright({
    launchOptions: { ...(executablePath && { executablePath }), args: [...browserFlags, ...moduleFlags] },
    contextOptions,
  });

/** They take minutes: begun late, each would keep the whole run waiting. */
const longest = /(guide|tests\/(leaks|screens)\.draw)\.test\.ts$/;

class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLong = ({ moduleId }: TestSpecification): boolean => longest.test(moduleId);
    return (await super.sort(files)).sort((a, b) => Number(isLong(b)) - Number(isLong(a)));
  }
}

/** Only for tests that hang: on a busy machine servers start slowly, and hundreds of fights take minutes. */
const unhurried = { testTimeout: 300_000, hookTimeout: 300_000 };

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
    projects: [
      {
        test: {
          name: 'node',
          environment: 'node',
          include: ['{src,art,scripts}/**/*.test.ts'],
          exclude: ['**/*.draw.test.ts'],
          ...unhurried,
          maxWorkers: '40%',
        },
      },
      {
        test: {
          name: 'server',
          environment: 'node',
          include: ['server/**/*.test.ts'],
          ...unhurried,
          // The files of a worker share the game tables, which take seconds to read. Each test has its own server.
          isolate: false,
          maxWorkers: '40%',
        },
      },
      {
        publicDir: '.cache/art',
        // Each file has its own page. The first one's files are reused by the others of the same browser.
        server: { headers: { 'Cache-Control': 'max-age=3600' } },
        test: {
          name: 'draw',
          include: ['src/**/*.draw.test.ts'],
          ...unhurried,
          maxWorkers: '40%',
          // The first picture waits for its worker, and that for the modules of all files that start at once.
          expect: { poll: { timeout: 30_000 } },
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 750, height: 1334 },
            provider: chromiumWith(),
            instances: [
              { browser: 'chromium', name: 'engine', exclude: ['src/!(engine)/**'] },
              {
                browser: 'chromium',
                name: 'screens',
                exclude: ['src/engine/**'],
                setupFiles: ['src/tests/silence.ts'],
                // Saves time, because tests render in software. Only the engine's tests compare pictures.
                provider: chromiumWith({ deviceScaleFactor: 0.25 }),
              },
            ],
          },
        },
      },
      {
        test: {
          name: 'client',
          environment: 'node',
          include: ['e2e/**/*.test.ts'],
          globalSetup: 'e2e/bundle.ts',
          ...unhurried,
          expect: { poll: { timeout: 30_000 } },
          // The files of a worker share one page, in which one player after the other logs in.
          isolate: false,
          maxWorkers: '50%',
          // Groups with different numbers of workers run one after the other.
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
