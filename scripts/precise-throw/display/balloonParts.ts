import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { itemView } from '#scripts/merge-game/presentation/toolkit/itemViews';

/** Keys for `partOf` of a balloon: its body in each colour, the star on some, and the cloud behind it. */
export const COLOURS = ['blue', 'green', 'pink', 'yellow'] as const;
export const STAR = 'star';
export const CLOUD = 'cloud';

/** Returns a named part of an entity's view. */
export const partOf = (entity: Entity, key: string): Node | null =>
  itemView(entity)?._holders.find((holder) => holder.key === key)?.node ?? null;

/** Returns the visible body of a balloon, which has one for each colour. */
export function bodyOf(balloon: Entity): Node | null {
  const bodies = COLOURS.map((colour) => partOf(balloon, colour));
  return bodies.find((body) => body?.active) ?? null;
}
