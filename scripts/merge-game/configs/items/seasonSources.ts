import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { charging, defineLine, type ItemTraits } from './defineItem';
import { levels, type Weights, weigh } from './emissions';
import type { GeneratorOptions, ItemDefinition } from './ItemDefinition';

const SECOND = 1000;

/** A generator for the items of an event. It fills up again unless `once` is set. */
interface Source {
  line: MergeLine;
  event: string;
  /** What the last levels of the line give until they are empty. Those below them are only merged. */
  works: readonly { count: number; gives: Weights }[];
  /** What each item costs; energy if left out. */
  costs?: 'energy' | 'eventEnergy' | 'nothing';
  /** Disappears when it is empty. */
  once?: true;
}

/** For a source that works in its last `sizes` levels. Bigger ones give more and better items. */
const growing = (line: MergeLine, sizes: number): Source['works'] =>
  [
    { count: 14, gives: levels(line, [75, 25]) },
    { count: 18, gives: levels(line, [60, 30, 10]) },
    { count: 22, gives: levels(line, [45, 35, 20]) },
    { count: 26, gives: levels(line, [30, 40, 30]) },
    { count: 30, gives: levels(line, [15, 45, 40]) },
  ].slice(0, sizes);

const sources: readonly Source[] = [
  { line: 'fruit-basket', event: 'officeParty', works: growing('fruit', 5) },
  { line: 'vinyl-stack', event: 'gardenParty', works: growing('vinyl', 5) },
  { line: 'new-blender', event: 'officePartyNew', works: growing('new-cocktail', 1) },
  { line: 'paint-tin', event: 'artGallery', works: growing('palette', 3) },
  { line: 'artGallery2025-paint-tin', event: 'artGallery2025', works: growing('artGallery2025-palette', 3) },
  { line: 'photo-camera', event: 'photoGallery', works: growing('photo-roll', 3) },
  { line: 'pumpkin-patch', event: 'halloween', works: growing('pumpkin', 4) },
  { line: 'makeover1-handbag', event: 'makeover1', works: growing('makeover1-cosmetic', 1) },
  { line: 'makeover2-handbag', event: 'makeover2', works: growing('makeover2-cosmetic', 1) },
  { line: 'makeover3-handbag', event: 'makeover3', works: growing('makeover3-cosmetic', 1) },
  { line: 'makeoverrudur1-handbag', event: 'makeoverRudur1', works: growing('makeoverrudur1-cosmetic', 1) },
  { line: 'makeoverrudur2-handbag', event: 'makeoverRudur2', works: growing('makeoverrudur2-cosmetic', 1) },
  { line: 'makeoverrudur3-handbag', event: 'makeoverRudur3', works: growing('makeoverrudur3-cosmetic', 1) },
  { line: 'longorder-petshop', event: 'longOrder', works: growing('longorder-cattoy', 3) },
  { line: 'longorder-rudursoven', event: 'longOrderRudur', works: growing('longorder-rudurscake', 3) },
  { line: 'longorder-evagift', event: 'longOrderEva', works: growing('longorder-evatoys', 3) },
  {
    line: 'pool-pump',
    event: 'swimDay',
    works: [
      { count: 4, gives: levels('swim-ring', [80, 20]) },
      { count: 9, gives: levels('swim-ring', [70, 30]) },
      { count: 20, gives: levels('swim-ring', [60, 30, 10]) },
    ],
    once: true,
  },
  {
    // Costs nothing, as players without `eventEnergy` would otherwise be stuck.
    line: 'ny-decorbox',
    event: 'newYear',
    works: [
      {
        count: 12,
        gives: {
          'ny-decor-1': 56,
          'ny-light-1': 26,
          'event-energy-1': 10,
          'ny-sleigh-1': 4,
          'ny-decorbox-1': 4,
        },
      },
      {
        count: 18,
        gives: {
          'ny-decor-1': 45,
          'ny-decor-2': 15,
          'ny-light-1': 25,
          'event-energy-1': 10,
          'ny-sleigh-1': 5,
        },
      },
    ],
    costs: 'nothing',
  },
  {
    line: 'ny-fridge',
    event: 'newYear',
    works: [
      { count: 14, gives: { 'ny-dough-1': 55, 'ny-dough-2': 10, 'ny-cocoa-1': 35 } },
      { count: 20, gives: { 'ny-dough-1': 40, 'ny-dough-2': 22, 'ny-cocoa-1': 25, 'ny-cocoa-2': 13 } },
    ],
    costs: 'eventEnergy',
  },
  {
    line: 'ny-socks',
    event: 'newYear',
    works: [{ count: 12, gives: levels('ny-lollipop', [70, 30]) }],
    costs: 'nothing',
    once: true,
  },
  {
    line: 'ny-sleigh',
    event: 'newYear',
    works: [{ count: 12, gives: { 'ny-clothes-1': 45, 'ny-postcards-1': 40, 'event-energy-1': 15 } }],
    costs: 'nothing',
    once: true,
  },
  {
    line: 'ny-snowman',
    event: 'newYear',
    works: [{ count: 20, gives: { 'ny-snowglobe-1': 50, 'ny-snowflake-2': 50 } }],
    costs: 'nothing',
    once: true,
  },
  {
    line: 'ny-giftbag',
    event: 'newYear',
    works: [{ count: 6, gives: { 'ny-decor-2': 40, 'ny-snowflake-2': 35, 'event-energy-2': 25 } }],
    costs: 'nothing',
    once: true,
  },
];

/** Time until one item is back, for the first full charge, the second and the third. Then it starts over. */
const REFILL_TIMES = [15 * SECOND, 30 * SECOND, 45 * SECOND];

const sourceLine = ({ line, event, works, costs = 'energy', once }: Source) =>
  defineLine(line, (level): Omit<ItemTraits, 'line'> => {
    const common = { buy: 10 * 2 ** (level - 1), boosters: true, event };
    const work = works[level - 1 - (mergeItemsLines[line].length - works.length)];
    if (!work) return { ...common, sell: level, kind: { base: {} } };
    const generator: GeneratorOptions = {
      entities: weigh(work.gives),
      maxGenerationCount: work.count,
      reduceEnergy: costs !== 'nothing',
      ...(costs !== 'nothing' && { energyType: costs }),
      ...(once ? { maxGenerationCountToRemove: work.count } : { chargesRestoreTimeouts: REFILL_TIMES }),
    };
    return { ...common, ...(once ? {} : charging), kind: { generator } };
  });

export const seasonSources: Record<string, ItemDefinition> = Object.assign({}, ...sources.map(sourceLine));
