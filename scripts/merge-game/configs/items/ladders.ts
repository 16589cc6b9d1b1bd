import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { advert, crystals, defineLine, type ItemTraits, itemName } from './defineItem';
import type { ItemDefinition, UnlockCost } from './ItemDefinition';
import { type Ladder, ladders } from './ladderRows';

/** Returns the gift that comes with a merge to this level: the higher, the better. Low levels bring none. */
export const giftByLevel = (gifts: 'exp' | 'easter-egg', level: number): MergeItemName | undefined => {
  const firstLevels = [5, 8, 11, 13, 15];
  const rank = firstLevels.filter((first) => level >= first).length;
  return rank > 0 ? itemName(gifts, rank) : undefined;
};

/** What differs between everyday ladders and those of an event. */
export interface LadderVariant {
  /** What is left when the bubble with a second item bursts. */
  expiresInto: MergeItemName;
  /** Returns what else comes out when a merge makes an item of this level. */
  onMerge(ladder: Ladder, level: number): MergeItemName | undefined;
  /** An ad can also free the bubble, up to the ladder's `maxAdLevel`. */
  hasAds?: true;
}

function bubblePrice({ buy, maxAdLevel }: Ladder, level: number, hasAds = false): UnlockCost {
  const price = crystals(buy[level - 1]);
  return { bubble: hasAds && level <= maxAdLevel ? [price, advert] : price };
}

/** Defines the items of one ladder. `plant-box` ends with a generator, which `usedUpItems` defines. */
export function defineLadder(ladder: Ladder, variant: LadderVariant): Record<string, ItemDefinition> {
  const { line, group, buy, sell, fuel, copy } = ladder;
  const { hasAds, expiresInto } = variant;
  const definitions = defineLine(line, (level, isLast): Omit<ItemTraits, 'line'> => {
    const chance = isLast ? 0 : copy[level - 1];
    return {
      kind: { base: {} },
      buy: buy[level - 1],
      sell: sell[level - 1],
      fuel: fuel[level - 1],
      locks: chance ? bubblePrice(ladder, level, hasAds) : {},
      group,
      onMerge: variant.onMerge(ladder, level),
      copy: chance ? { chance, expiresInto } : undefined,
      boosters: true,
    };
  });
  return Object.fromEntries(Object.entries(definitions).slice(0, buy.length));
}

const everyday: LadderVariant = {
  expiresInto: 'money-1',
  onMerge: (_ladder, level) => giftByLevel('exp', level),
};

export const ladderItems: Record<string, ItemDefinition> = Object.assign(
  {},
  ...ladders.map((ladder) => defineLadder(ladder, everyday)),
);
