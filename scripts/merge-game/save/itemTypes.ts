import { config } from '#scripts/configs/config';

/** Leads from an item's type to its number, and from the number to the type. */
const { items } = config.merge;

/**
 * Returns undefined for items that this version lacks. Items are saved by number, so that they can be
 * renamed.
 */
export function typeOfItem(id: number): string | undefined {
  const type: unknown = items[id];
  return typeof type === 'string' ? type : undefined;
}

export function numberOfItem(type: string): number | undefined {
  const id: unknown = Object.hasOwn(items, type) ? items[type] : undefined;
  return typeof id === 'number' ? id : undefined;
}
