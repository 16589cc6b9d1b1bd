import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { LongestFirst } from './tools/run/LongestFirst.ts';
import { lonelyTests } from './tools/run/lonelyTests.ts';

const folders = ['modules', 'scripts', 'assets', 'platform', 'tools'];
const { alone, withFixture } = lonelyTests(folders);
const SOAK = 'tools/soak/soak.test.ts';
/** No machine is too slow: these only end what would never come. */
const patience = {
  testTimeout: 900_000,
  hookTimeout: 900_000,
  expect: { poll: { timeout: 180_000, interval: 50 } },
} as const;
const unit = {
  environment: 'node',
  pool: 'threads',
  setupFiles: 'tools/run/freshStart.ts',
  ...patience,
} as const;

/** A module that lists files changes with them. From a kept one that prepares the tests nobody could read its faults. */
const keepModules: Plugin = {
  name: 'keep-modules',
  configureVitest: ({ experimental_defineCacheKeyGenerator: keyOf }) =>
    keyOf(({ sourceCode, environment }) => {
      const isKept = !sourceCode.includes('import.meta.glob') && environment.name !== '__vitest__';
      return isKept ? undefined : false;
    }),
};

export default defineConfig({
  test: {
    // Unit tests and browser tests read much of the same.
    experimental: { fsModuleCache: true },
    sequence: { sequencer: LongestFirst },
    projects: [
      {
        test: {
          ...unit,
          name: 'unit',
          include: [`{${folders.join()}}/**/*.test.ts`],
          exclude: [...alone, ...withFixture, SOAK],
          // Loading the game takes longer than most tests: those of one process do it once.
          isolate: false,
        },
      },
      { test: { ...unit, name: 'unit-fixture', include: withFixture, isolate: false } },
      { test: { ...unit, name: 'unit-alone', include: alone } },
      // It plays the game as it is built, with its pictures.
      { test: { ...unit, name: 'soak', include: [SOAK], sequence: { groupOrder: 1 } } },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          environment: 'node',
          // Many import tables of the game: those of one process do it once.
          isolate: false,
          globalSetup: ['tests/browser/server.ts'],
          ...patience,
          // After the unit tests, as projects of one group share their workers.
          sequence: { groupOrder: 1 },
        },
      },
      // They take no plugins from outside.
    ].map((project) => ({ ...project, plugins: [keepModules] })),
  },
});
