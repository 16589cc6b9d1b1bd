import { DI } from '@quorvane/corebits';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import {
  ChainMergeItemResolver,
  DirectMergeItemsResolver,
  RandomLineMergeItemsResolver,
  TasksMergeItemsResolver,
} from './itemResolvers';
import { MockShopAdapter } from './MockShopAdapter';
import { Offer } from './Offer';
import { MergeItemsOfferCreator } from './OfferCreator';
import { OffersGroup, OffersGroupCreator, OffersGroupFactory } from './OffersGroup';
import { OffersGroupsConfig } from './OffersGroupsConfig';

// Types of resources.
const ITEM = 6;
const CRYSTAL = 2;
const COIN = 1;

/** Pots have the ids 1 to 5, cups 11 to 13. Level 3 costs coins, all others crystals. */
const item = (line: string, level: number, numberId: number) => ({
  numberId,
  line,
  level,
  entityType: 'base',
  buyCost: { type: level === 3 ? COIN : CRYSTAL, amount: level },
});
const pots = [1, 2, 3, 4, 5].map((level) => [`pot-${level}`, item('pot', level, level)] as const);
const cups = [1, 2, 3].map((level) => [`cup-${level}`, item('cup', level, 10 + level)] as const);
const oven = ['oven', { ...item('oven', 1, 21), entityType: 'generator' }] as const;
const itemsConfig = Object.fromEntries([...pots, ...cups, oven]);
const itemsLines = { pot: pots.map(([name]) => name), cup: cups.map(([name]) => name), oven: ['oven'] };

const order = (type: string, ...names: string[]) => ({
  type,
  parts: Object.fromEntries(names.map((name) => [name, 1])),
});
const tasksInfo = {
  waves: [
    [order('old', 'pot-1')],
    [order('a', 'pot-2', 'oven'), order('b', 'cup-1')],
    [order('c', 'pot-2', 'pot-4')],
    [order('d', 'pot-5')],
  ],
  currentWaveIndex: 1,
  currentWaveCompletedTasks: new Set(['b']),
};
const shopAdapter = new MockShopAdapter({ itemsConfig, itemsLines, tasksInfo });
const groupOf = (...ids: number[]) => {
  const group = new OffersGroup();
  for (const id of ids) {
    group.addOffer(`offer${id}`, new Offer({ take: {}, give: { type: ITEM, amount: 1, mergeItemId: id } }));
  }
  return group;
};
const empty = groupOf();

beforeEach(() => {
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockReturnValue();
});
afterEach(() => void vi.restoreAllMocks());

describe('the items that orders ask for', () => {
  it.each<[object, number[]]>([
    [{}, [2, 4]],
    [{ searchInCompletedTasks: true }, [2, 11, 4]],
    [{ searchInNextWavesLimit: 0 }, [2]],
    [{ searchInNextWavesLimit: 9, minItemLevel: 3 }, [4, 5]],
    [{ itemTypes: ['generator'] }, [21]],
  ])('with the options %o are %j', (options, expected) => {
    expect(new TasksMergeItemsResolver({ shopAdapter, ...options }).getItems()).toEqual(expected);
  });
});

describe('the line of an item', () => {
  const relatives = (options: object, stored = empty, fresh = empty) =>
    new RandomLineMergeItemsResolver({ shopAdapter, ...options }).getItems(stored, fresh, [2]);

  it.each<[string, options: object, lastOffered: number[], justChosen: number[], offered: number[]]>([
    ['without the item itself', {}, [], [], [1, 3, 4, 5]],
    ['with the item itself, up to a level', { includeBaseItem: true, maxItemLevel: 3 }, [], [], [1, 2, 3]],
    ['only as far as it costs crystals', { itemBuyResourceType: CRYSTAL }, [], [], [1, 4, 5]],
    ['without what was offered last time or has just been chosen', {}, [1], [5], [3, 4]],
    ['not at all if the other offer has an item of it', { notSameLineAsInOffer: 'offer4' }, [], [4], []],
    ['as usual if the other offer is missing', { notSameLineAsInOffer: 'offer9' }, [], [], [1, 3, 4, 5]],
  ])('is offered %s', (_, options, lastOffered, justChosen, offered) => {
    expect(relatives(options, groupOf(...lastOffered), groupOf(...justChosen))).toEqual(offered);
  });
});

it('an offer that cannot be made is left out, and none repeats an item of this group or the last one', () => {
  const sell = (...items: number[]) =>
    new MergeItemsOfferCreator({
      shopAdapter,
      resolver: new ChainMergeItemResolver([new DirectMergeItemsResolver({ items })]),
    });
  const entries = [
    { id: 'a', creator: sell(1, 2), slot: { maxPurchaseCount: 3 } },
    { id: 'b', creator: sell(1) },
    { id: 'c', creator: sell(1, 2, 3) },
  ];
  const group = new OffersGroupCreator(entries).create(groupOf(2));
  const items = group.getOffersArray().map((offer) => offer?.getGive().mergeItemId);
  expect(items).toEqual([1, 3]);
  expect(console.warn).toHaveBeenCalledWith("Can't create offer 'b'");
  expect(group.toShopState()['a']).toMatchObject({ maxPurchaseCount: 3, take: { fillCostFromConfig: true } });
});

describe('the game’s groups', () => {
  const items = Object.fromEntries(
    Object.entries(mergeItemsEnum).map(([name, numberId]) => [
      name,
      { numberId, ...mergeHelper.getMergeItemConfig(name), line: mergeHelper.getMergeItemLineName(name) },
    ]),
  );
  const open = (storageGroup = empty) => {
    const adapter = new MockShopAdapter({ itemsConfig: items as never, storageGroup });
    const di = new DI({
      ShopAdapter: DI.value(adapter),
      factory: DI.instance(OffersGroupFactory, {
        shopAdapter: DI.cfg('ShopAdapter'),
        groups: OffersGroupsConfig,
      }),
    });
    return di.create<OffersGroupFactory>('factory');
  };

  it.each(['flashSale', 'newYearFlashSale', 'boosters'])(
    '%s has a different item in each offer, and its thin group lists the offers without their items',
    (name) => {
      const factory = open();
      const offers = factory.create(name).getOffersArray();
      const ids = offers.map((offer) => offer?.getGive().mergeItemId);
      const thin = factory.create(name, true).toShopState();
      expect(new Set(ids).size).toBe(Object.keys(thin).length);
      expect(Object.values(thin).every((slot) => slot.maxPurchaseCount && !slot.give)).toBe(true);
    },
  );

  it('flashSale repeats no item at the next refresh', () => {
    const first = open().create('flashSale');
    const second = open(first).create('flashSale');
    const repeated = second
      .getOffersArray()
      .filter((offer) => first.hasMergeItem(offer!.getGive().mergeItemId!));
    // All eight offers have changed.
    expect([repeated, first.compare(second)]).toEqual([[], 8]);
  });

  it('an unknown name throws an error', () => {
    expect(() => open().create('coffee')).toThrow("Unknown offers group: 'coffee'");
  });
});
