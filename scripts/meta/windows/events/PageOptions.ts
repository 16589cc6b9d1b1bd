import type { LayoutOptions } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';

/** Options in which the pages of one prefab differ. */
export interface PageOptions extends LayoutOptions {
  title?: TextKey;
  text?: TextKey;
  /** Says how many points are missing: by default, for the next task of the event's room. */
  missing?: TextKey;
  /** The name of one of the prefab's pictures. */
  emblem?: string;
}
