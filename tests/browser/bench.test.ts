import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { expect, test } from 'vitest';

const run = promisify(execFile);

test('the benchmarks run, and print nothing but their figures', async () => {
  // Runs all benchmarks in one go, because they share the server that compiles the game.
  const { stdout } = await run(process.execPath, [
    '--import',
    'tsx',
    'tools/bench/bench.ts',
    '--brief',
    '--json',
  ]);
  const figures: Record<string, number> = JSON.parse(stdout);
  // Each suite of benchmarks has at least one of these.
  const needed = [
    'movingToBare',
    'mergesPerSecond',
    'firstToLaterWay',
    'savesPerSecond',
    'cardMegabytes',
    'nodesToSettled',
  ];
  for (const figure of needed) expect(figures[figure], figure).toBeGreaterThan(0);
  expect(Object.values(figures).every(Number.isFinite)).toBe(true);
});
