import { DI, type OptionsOf } from '@quorvane/corebits';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { type MergeItemName, mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import {
  ChainMergeItemResolver,
  DirectMergeItemsResolver,
  RandomLineMergeItemsResolver,
  RandomMergeItemsResolver,
  TasksMergeItemsResolver,
} from './itemResolvers';
import { CompositeOfferCreator, MergeItemsOfferCreator } from './OfferCreator';

const shopAdapter = DI.cfg('ShopAdapter');
const drawOne = DI.instance(RandomMergeItemsResolver);

/**
 * Reads names such as "design-tool 1-3", which means levels 1, 2 and 3. A name without levels means that item
 * alone.
 */
function itemsOf(names: string): number[] {
  return names.split(', ').flatMap((entry) => {
    const [name, levels] = entry.split(' ') as [MergeItemName, string | undefined];
    if (!levels) return idOf(name);
    const [first, last = first] = levels.split('-').map(Number) as [number, number?];
    return Array.from({ length: last - first + 1 }, (_, index) => idOf(`${name}-${first + index}`));
  });
}

function idOf(name: string): number {
  const id = (mergeItemsEnum as Readonly<Record<string, number | undefined>>)[name];
  if (id === undefined) throw new Error(`Unknown merge item "${name}" in a shop offer`);
  return id;
}

const sell = (...resolvers: object[]) =>
  DI.instance(MergeItemsOfferCreator, {
    shopAdapter,
    resolver: DI.instance(ChainMergeItemResolver, resolvers),
  });

/**
 * Offers one item of a list. By default, it leaves out what the category offered before this refresh, and
 * what another of its new offers already sells.
 */
export const fromList = (names: string, options: OptionsOf<typeof DirectMergeItemsResolver> = {}) =>
  sell(DI.instance(DirectMergeItemsResolver, { items: itemsOf(names), ...options }), drawOne);

/** Offers an item of the list at every refresh, even if it is the same again. */
export const always = (names: string) => fromList(names, { notInStorageGroup: false, notInNewGroup: false });

interface OrderHelp {
  /** Levels of the items that help with orders. The list has levels of its own. */
  levels: readonly [min: number, max: number];
  /** Whether the ordered items themselves may be offered, and not only others of their lines. */
  includeBaseItem?: boolean;
  /** Whether completed orders count as well. */
  searchInCompletedTasks?: boolean;
  /** Id of another new offer of the category. The line of its item isn't used again. */
  notSameLineAsInOffer?: string;
}

/** Offers something that helps with the player's orders or, if there is nothing, an item of a list. */
export function forOrders({ levels: [min, max], searchInCompletedTasks, ...line }: OrderHelp, names: string) {
  const lineOptions = {
    shopAdapter,
    minItemLevel: min,
    maxItemLevel: max,
    itemBuyResourceType: resourcesEnum.crystal,
    ...line,
  };
  const helpful = sell(
    DI.instance(TasksMergeItemsResolver, { shopAdapter, searchInCompletedTasks }),
    DI.instance(RandomLineMergeItemsResolver, lineOptions),
    drawOne,
  );
  return DI.instance(CompositeOfferCreator, [helpful, fromList(names)]);
}
