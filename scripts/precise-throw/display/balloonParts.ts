import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { itemView } from '#scripts/merge-game/presentation/toolkit/itemViews';

export const COLOURS = ['blue', 'green', 'pink', 'yellow'] as const;
export const STAR = 'star';
export const CLOUD = 'cloud';

/** A named part of what is seen of an entity. */
export const partOf = (entity: Entity, key: string): Node | null =>
  itemView(entity)?._holders.find((holder) => holder.key === key)?.node ?? null;

/** The balloon itself, in the colour that it has. */
export function bodyOf(balloon: Entity): Node | null {
  const bodies = COLOURS.map((colour) => partOf(balloon, colour));
  return bodies.find((body) => body?.active) ?? null;
}
