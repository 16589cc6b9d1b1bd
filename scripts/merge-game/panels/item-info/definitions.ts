import { config } from '../../../configs/config';
import type { ItemDefinition } from '../../configs/items/ItemDefinition';
import { MergeEntitiesConfig } from '../../configs/MergeEntitiesConfig';

const definitions: Readonly<Record<string, ItemDefinition | undefined>> = MergeEntitiesConfig;

export const definitionOf = (type: string): Partial<ItemDefinition> => definitions[type] ?? {};

/** 0 for what is no merge item. */
export const itemIdOf = (type: string): number => Number(config.merge.items[type] ?? 0);

/** The last of its line, which can't get any better. */
export const isTop = (type: string): boolean => !definitionOf(type).mergeIn;
