import type { LayoutOptions } from '@quorvane/playrig';

/** What tells the pages of one prefab apart. */
export interface PageOptions extends LayoutOptions {
  /** Locale keys. */
  title?: string;
  text?: string;
  /** Names a picture of the prefab. */
  emblem?: string;
}
