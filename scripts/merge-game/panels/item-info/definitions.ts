import { config } from '#scripts/configs/config';
import type { ItemDefinition } from '../../configs/items/ItemDefinition';
import { MergeEntitiesConfig } from '../../configs/MergeEntitiesConfig';

const definitions: Readonly<Record<string, ItemDefinition | undefined>> = MergeEntitiesConfig;

export const definitionOf = (type: string): Partial<ItemDefinition> => definitions[type] ?? {};

/** Returns 0 if the type isn't a merge item. */
export const itemIdOf = (type: string): number => Number(config.merge.items[type] ?? 0);

/** Whether the item can't be merged any further, like the last one of each line. */
export const isTop = (type: string): boolean => !definitionOf(type).mergeIn;
