import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { expect, test } from 'vitest';

const run = promisify(execFile);

test.each([
  ['drawing', 'movingToBare'],
  ['merging', 'mergesPerSecond'],
  ['playing', 'firstToLaterWay'],
  ['saving', 'savesPerSecond'],
  ['staying', 'nodesToSettled'],
])('the benchmark "%s" runs, and has nothing to say but its figures', async (suite, figure) => {
  const { stdout } = await run('npx', ['tsx', 'tools/bench/bench.ts', suite, '--brief', '--json']);
  const figures: Record<string, number> = JSON.parse(stdout);
  expect(figures[figure]).toBeGreaterThan(0);
  expect(Object.values(figures).every(Number.isFinite)).toBe(true);
});
