import type { Node } from '@quorvane/stage';
import { HMWindowLayoutComponentHolder } from '#scripts/window-manager/HMWindowLayoutComponent';

/** Places that a window's table fills, by their nodes' names. */
export const places = (...nodes: readonly Node[]): HMWindowLayoutComponentHolder[] =>
  nodes.map((place) => new HMWindowLayoutComponentHolder(place.name, place));
