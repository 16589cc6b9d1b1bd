import { defineConfig } from 'vitest/config';
import { lonelyTests } from './tools/run/lonelyTests.ts';

const folders = ['modules', 'scripts', 'assets', 'platform', 'tools'];
const lonely = lonelyTests(folders);
const unit = {
  environment: 'node',
  pool: 'threads',
  setupFiles: 'tools/run/freshStart.ts',
  testTimeout: 60_000,
} as const;

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          ...unit,
          name: 'unit',
          include: [`{${folders.join()}}/**/*.test.ts`],
          exclude: lonely,
          // Loading the game takes longer than most tests: those of one process do it once.
          isolate: false,
        },
      },
      { test: { ...unit, name: 'unit-alone', include: lonely } },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          environment: 'node',
          globalSetup: ['tests/browser/server.ts'],
          // No machine is too slow: these only end what would never come.
          expect: { poll: { timeout: 180_000, interval: 200 } },
          testTimeout: 900_000,
          hookTimeout: 180_000,
          // After the unit tests, as projects of one group share their workers.
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
