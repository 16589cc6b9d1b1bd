import { defineConfig } from 'vitest/config';
import { lonelyTests } from './tools/run/lonelyTests.mjs';

const folders = ['modules', 'scripts', 'assets', 'platform', 'tools'];
const lonely = lonelyTests(folders);
const unit = { environment: 'node', pool: 'threads', testTimeout: 60_000 } as const;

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
          testTimeout: 60_000,
          hookTimeout: 60_000,
          maxWorkers: 6,
          // After the unit tests, as projects of one group share their workers.
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
