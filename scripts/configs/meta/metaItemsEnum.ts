import { roomFurniture } from './furniture/roomFurniture';
import { type SpecialItemName, specialItems } from './specialItems';

/** Special items are listed by name; names of furniture consist of the room and the thing. */
export type MetaItemName = SpecialItemName | `House_${string}` | `Makeover${string}`;

export const metaItemsEnum = Object.fromEntries(
  [...specialItems, ...roomFurniture].map(({ name, item }) => [name, item.configId]),
) as Record<MetaItemName, number>;
