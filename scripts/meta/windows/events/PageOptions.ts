import type { LayoutOptions } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';

/** What tells the pages of one prefab apart. */
export interface PageOptions extends LayoutOptions {
  title?: TextKey;
  text?: TextKey;
  /** Names a picture of the prefab. */
  emblem?: string;
}
