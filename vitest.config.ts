import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { countWorkers } from './tools/run/capacity.mjs';
import { isolatedTests } from './tools/run/isolatedTests.ts';
import { LongestFirst } from './tools/run/LongestFirst.ts';

const folders = ['modules', 'scripts', 'assets', 'platform', 'tools'];
const { alone, withFixture } = isolatedTests(folders);
const SOAK = 'tools/soak/soak.test.ts';
/** Long enough for the slowest machine. These only end tests that would wait for ever. */
const timeouts = {
  testTimeout: 900_000,
  hookTimeout: 900_000,
  expect: { poll: { timeout: 180_000, interval: 50 } },
} as const;
const unit = {
  environment: 'node',
  pool: 'threads',
  setupFiles: 'tools/run/resetState.ts',
  ...timeouts,
} as const;

/**
 * Some modules aren't cached: those that list files, as each new file changes the list, and those that
 * prepare the tests, as their errors would be unreadable.
 */
const keepModules: Plugin = {
  name: 'keep-modules',
  configureVitest: ({ experimental_defineCacheKeyGenerator: keyOf }) =>
    keyOf(({ sourceCode, environment }) => {
      const isKept = !sourceCode.includes('import.meta.glob') && environment.name !== '__vitest__';
      // `false` means no cache, `undefined` the usual one.
      return isKept ? undefined : false;
    }),
};

export default defineConfig({
  test: {
    // Unit tests and browser tests load many of the same modules.
    experimental: { fsModuleCache: true },
    sequence: { sequencer: LongestFirst },
    // As many as by default, unless memory is short: each may have a browser of its own.
    maxWorkers: Math.max(1, countWorkers(2) - 1),
    projects: [
      {
        test: {
          ...unit,
          name: 'unit',
          include: [`{${folders.join()}}/**/*.test.ts`],
          exclude: [...alone, ...withFixture, SOAK],
          // Loading the game takes longer than most tests, so it is loaded only once in each process.
          isolate: false,
        },
      },
      { test: { ...unit, name: 'unit-fixture', include: withFixture, isolate: false } },
      { test: { ...unit, name: 'unit-alone', include: alone } },
      // It needs the game's pictures, so it runs with the browser tests.
      { test: { ...unit, name: 'soak', include: [SOAK], sequence: { groupOrder: 1 } } },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          environment: 'node',
          // Many tests import the game's tables, which are loaded only once in each process.
          isolate: false,
          globalSetup: ['tests/browser/server.ts'],
          ...timeouts,
          // Runs after the unit tests, as projects in the same group share their workers.
          sequence: { groupOrder: 1 },
        },
      },
      // Projects don't inherit plugins.
    ].map((project) => ({ ...project, plugins: [keepModules] })),
  },
});
