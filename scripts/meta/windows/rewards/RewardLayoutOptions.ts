import type { LayoutOptions } from '@quorvane/playrig';

/** What the table of windows tells a layout that shows rewards. */
export interface RewardLayoutOptions {
  /** The layout that shows one reward. */
  resource?: LayoutOptions;
}
