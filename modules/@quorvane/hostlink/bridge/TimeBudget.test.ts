import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TimeBudget } from './TimeBudget';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const after = (seconds: number) =>
  new Promise((resolve) => setTimeout(() => resolve(seconds), seconds * 1000));

test('slow answers use up the time for later ones, but a quick one still arrives', async () => {
  const budget = new TimeBudget(4);
  const ask = (seconds: number) => budget.waitFor(after(seconds), 'it').catch(() => 'nothing');
  const answers = (async () => [await ask(1), await ask(9), await ask(9), await ask(0.1)])();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await answers).toEqual([1, 'nothing', 'nothing', 0.1]);
  // Nothing is left of the 4 seconds, but every answer may still take half a second.
  const onResolve = vi.fn();
  void budget.waitFor(after(0.2), 'it').then(onResolve);
  await vi.advanceTimersByTimeAsync(200);
  expect(onResolve).toHaveBeenCalledOnce();
});
