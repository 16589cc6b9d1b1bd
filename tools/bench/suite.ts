import type { Browser, Page } from 'playwright-core';

export interface SuiteContext {
  /** True in the tests, which only check that the suite works. Short measurements are enough for that. */
  isBrief: boolean;
  browser: Browser;
  /** Opens a page of the project and waits until it can measure. */
  open(path: string): Promise<Page>;
}

export interface Suite {
  readonly name: string;
  /** Returns figures by name. The names must be unique among all suites. */
  run(context: SuiteContext): Promise<Record<string, number>>;
}

export function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = sorted.length >> 1;
  return sorted.length % 2 ? sorted[middle] : (sorted[middle - 1] + sorted[middle]) / 2;
}
