import type { Node } from '@quorvane/stage';
import { HMWindowLayoutComponentHolder } from '#scripts/window-manager/HMWindowLayoutComponent';

/** Returns the parts that a window's layout fills, shows or hides, by their nodes' names. */
export const places = (...nodes: readonly Node[]): HMWindowLayoutComponentHolder[] =>
  nodes.map((place) => new HMWindowLayoutComponentHolder(place.name, place));
