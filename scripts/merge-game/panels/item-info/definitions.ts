import { config } from '../../../configs/config';
import type { ItemDefinition } from '../../configs/items/ItemDefinition';
import { MergeEntitiesConfig } from '../../configs/MergeEntitiesConfig';

const definitions: Readonly<Record<string, ItemDefinition | undefined>> = MergeEntitiesConfig;

export const definitionOf = (type: string): Partial<ItemDefinition> => definitions[type] ?? {};

/** Returns 0 if the type isn't a merge item. */
export const itemIdOf = (type: string): number => Number(config.merge.items[type] ?? 0);

/** Whether this is the last item of its line, which can't be merged any further. */
export const isTop = (type: string): boolean => !definitionOf(type).mergeIn;
