import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { type MergeItemName, mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import type { EntityType, ItemDefinition, ItemKinds, ItemTable, Price, UnlockCost } from './ItemDefinition';

const { advertising, crystal, money } = resourcesEnum;

/** What tearing an item's web costs on top of the item's price. */
const WEB_FEE = 50;

export const crystals = (amount: number): Price => ({ type: crystal, amount });
export const coins = (amount: number): Price => ({ type: money, amount });
/** Paid by watching an ad. */
export const advert: Price = { type: advertising, amount: 0 };

/** Returns "money-3" for the third level of "money". Some lines have a single item, named like the line. */
export const itemName = (line: MergeLine, level: number): MergeItemName => {
  const name = `${line}-${level}`;
  return (Object.hasOwn(mergeItemsEnum, name) ? name : line) as MergeItemName;
};

/** `chargeable` and `broken` items count as `base`, as they give nothing until opened or repaired. */
const ENTITY_TYPES: Record<keyof ItemKinds, EntityType> = {
  base: 'base',
  box: 'box',
  generator: 'generator',
  booster: 'booster',
  resource: 'resource',
  chest: 'chest',
  chargeable: 'base',
  mysteryBox: 'mysteryBox',
  broken: 'base',
  webBox: 'webBox',
};

export interface ItemTraits {
  line: MergeLine;
  level?: number;
  kind: Partial<ItemKinds>;
  /** Price in the shop, in crystals. */
  buy?: number;
  /** Crystals to tear the item's web. If left out, the price follows from `buy`; `null` means no price. */
  web?: number | null;
  /** Money. */
  sell?: number;
  /** What the item gives when it is burnt. */
  fuel?: number;
  /** Prices of further locks. */
  locks?: UnlockCost;
  /** What two of the item merge into. Items that stand alone, or end their line, have none. */
  mergeIn?: MergeItemName;
  /** The line's difficulty, for random orders, which no board has yet. */
  group?: number;
  /** Comes with the item when a merge makes it. */
  onMerge?: MergeItemName;
  /** If a merge makes the item: chance in percent of a second one in a bubble, and what the bubble leaves. */
  copy?: { chance: number; expiresInto: MergeItemName };
  reduceTimer?: ItemDefinition['reduceTimer'];
  /** Boosters work on it. */
  boosters?: boolean;
  /** The event that the item belongs to, and with which it disappears. */
  event?: string;
  /** Shows a mark on the item, and a button that opens the event's window. */
  eventInfo?: boolean;
}

/** Milliseconds until a bubble bursts. */
const BUBBLE_TIME = 60_000;

const bubbledCopy = (entity: MergeItemName, { chance, expiresInto }: NonNullable<ItemTraits['copy']>) => ({
  entity,
  probability: chance,
  options: { bubble: { expiredTimeout: BUBBLE_TIME, entityOnExpired: expiresInto } },
});

/** Items of the winter fair (`newYear`), which can only be used on its own board. */
const fairItemPattern = /^((open|closed)-)?ny-|^event-energy$/;

/** Makes all item definitions, so that they have the same form. */
export function defineItem(traits: ItemTraits): ItemDefinition {
  const { line, level, kind, buy, sell, fuel, mergeIn, group, event } = traits;
  const web = traits.web === undefined && buy !== undefined ? buy + WEB_FEE : traits.web;
  const [kindName] = Object.keys(kind) as (keyof ItemKinds)[];
  const game = fairItemPattern.test(line) ? 'newYear' : 'main';
  return {
    ...kind,
    entityType: ENTITY_TYPES[kindName],
    ...(buy !== undefined && { buyCost: crystals(buy) }),
    ...(sell !== undefined && { sellCost: coins(sell) }),
    ...(fuel !== undefined && { givesFuel: { amount: fuel, type: 'default' } }),
    unlockCost: { ...(web && { web: crystals(web) }), ...traits.locks, bubbleAd: advert },
    freeUnlock: false,
    ...(mergeIn && { mergeIn }),
    ...(level !== undefined && { level }),
    ...(group !== undefined && { group }),
    ...(traits.onMerge && { generateOnMerge: traits.onMerge }),
    ...(traits.copy && {
      generateWithProbabilityOnMerge: bubbledCopy(itemName(line, level ?? 1), traits.copy),
    }),
    ...(traits.reduceTimer && { reduceTimer: traits.reduceTimer }),
    ignoreBooster: !traits.boosters,
    ...(event && { hasEventInfoDecorator: traits.eventInfo ?? false }),
    game,
    entityLine: line,
    ...(event && { event }),
    // The whole board of the winter fair is deleted.
    ...(event && game === 'main' && { removeOnEndEvent: true }),
    rarity: 'common',
  };
}

/** One definition for every level of the line, from 1; each merges into the next. */
export function defineLine(
  line: MergeLine,
  traits: (level: number, isLast: boolean) => Omit<ItemTraits, 'line'>,
): Record<string, ItemDefinition> {
  const levels = mergeItemsLines[line].length;
  return Object.fromEntries(
    mergeItemsLines[line].map((_, index) => {
      const level = index + 1;
      const next = level < levels ? itemName(line, level + 1) : undefined;
      const definition = defineItem({ line, level, mergeIn: next, ...traits(level, level === levels) });
      return [itemName(line, level), definition];
    }),
  );
}

/** Everyday items in the form that they have during an event. They stay when it ends. */
export const during = (event: string, items: Readonly<Record<string, ItemDefinition>>): ItemTable =>
  Object.fromEntries(
    Object.entries(items).map(([name, item]) => [name, { ...item, event, hasEventInfoDecorator: false }]),
  );

/**
 * Skipping a generator's wait costs a crystal per minute. An ad skips half of it, once in each wait and up to
 * three times a day.
 */
export const charging = {
  locks: { lockByChargeSpend: crystals(1) } satisfies UnlockCost,
  reduceTimer: { resource: advertising, reduceBy: [50], reduceCount: 3 },
};
