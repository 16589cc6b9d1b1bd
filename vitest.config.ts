import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'unit',
          include: ['{modules,scripts,assets,platform,tools}/**/*.test.ts'],
          environment: 'node',
          testTimeout: 20_000,
        },
      },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          environment: 'node',
          globalSetup: ['tests/browser/server.ts'],
          testTimeout: 60_000,
          hookTimeout: 60_000,
          maxWorkers: 2,
          // A busy machine can miss a moment; what fails twice is a fault.
          retry: 1,
          // After the unit tests, as projects of one group share their workers.
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
