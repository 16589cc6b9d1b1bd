import { roomFurniture } from './furniture/roomFurniture';
import { type SpecialItemName, specialItems } from './specialItems';

/** The names that stories use are known one by one; furniture is named after its room and thing. */
export type MetaItemName = SpecialItemName | `House_${string}` | `Makeover${string}`;

export const metaItemsEnum = Object.fromEntries(
  [...specialItems, ...roomFurniture].map(({ name, item }) => [name, item.configId]),
) as Record<MetaItemName, number>;
