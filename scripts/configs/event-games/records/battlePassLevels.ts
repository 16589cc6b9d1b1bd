import { pay, type RewardRecord } from '../../general/rewardRecord';
import { crystals, energy, type Gift, gifts } from './entry';

/** What a level of a battle pass pays: to everybody, and to those who have bought the pass. */
export interface BattlePassLevel {
  level: number;
  default?: readonly RewardRecord[];
  extra?: readonly RewardRecord[];
}

/** One row for each level from 0 on, first what is free. */
export const climb = (...rows: readonly (readonly [free: Gift, paid: Gift])[]): BattlePassLevel[] =>
  rows.map(([free, paid], level) => ({ level, default: gifts(free), extra: gifts(paid) }));

export const cashDashLevels = climb(
  ['energy-bar-1', crystals(10)],
  [crystals(5), 'energy-5'],
  ['cash-case-1', 'improved-choice-item-box-1'],
  ['choice-item-box-1', 'choice-chest-1'],
  ['design-web-box', 'money-case-1'],
  ['ruby-2', 'choice-item-box-1'],
  ['energy-bar-1', 'cash-case-1'],
  ['cash-case-1', 'energy-5'],
  ['cleaning-web-box', crystals(20)],
  ['ruby-3', 'money-case-1'],
  ['booster-mirror-3', 'energy-bar-1'],
  ['money-case-1', 'magic-choice-item-box-1'],
  ['designer-pack', 'cash-case-2'],
  ['magic-choice-item-box-1', 'booster-mirror-5'],
  ['ruby-4', 'chest-1'],
  ['magic-chest-1', crystals(50)],
);

export const midSeasonLevels = climb(
  [crystals(5), 'energy-bar-1'],
  ['energy-3', 'choice-item-box-1'],
  ['design-web-box', 'money-case-1'],
  ['ruby-1', energy(50)],
  ['choice-item-box-1', 'booster-mirror-3'],
  ['energy-5', 'improved-choice-item-box-1'],
  ['cleaning-web-box', 'ruby-3'],
  ['money-case-1', 'choice-chest-1'],
  ['ruby-2', energy(100)],
  ['booster-alarm-3', 'cash-case-1'],
  ['card-set-1', 'magic-choice-item-box-1'],
  ['energy-bar-1', crystals(30)],
  ['garden-web-box', 'booster-alarm-5'],
  ['improved-choice-item-box-1', 'card-set-3'],
  ['ruby-3', 'designer-pack'],
  ['cash-case-1', 'energy-bar-2'],
  ['booster-mirror-3', 'chest-1'],
  ['choice-chest-1', 'cash-case-2'],
  ['card-set-2', 'magic-choice-chest-1'],
  ['designer-pack', 'magic-chest-1'],
  ['chest-2', crystals(70)],
);

/** The seasons climb further than the weeks between them, by the same steps. */
export const seasonLevels: BattlePassLevel[] = [
  ...midSeasonLevels.slice(0, -1),
  ...climb(
    ['energy-bar-1', 'money-case-2'],
    ['ruby-3', 'booster-mirror-4'],
    ['choice-item-box-1', energy(100)],
    ['repair-web-box', 'cash-case-2'],
    ['money-case-1', 'choice-chest-1'],
    ['booster-alarm-3', 'card-set-4'],
    ['energy-bar-1', crystals(40)],
    ['magic-choice-item-box-1', 'tools-pack'],
    ['cabinet-web-box', 'booster-alarm-5'],
    ['ruby-4', 'energy-bar-2'],
    ['cash-case-2', 'shopping-pack'],
    ['card-set-3', 'magic-choice-chest-1'],
    ['tools-pack', 'booster-mirror-5'],
    ['energy-bar-2', 'chest-2'],
    ['magic-choice-chest-1', 'card-set-5'],
    ['chest-2', crystals(100)],
  ).map((row) => ({ ...row, level: row.level + midSeasonLevels.length - 1 })),
];

const eventEnergy = (amount: number): RewardRecord => pay('eventEnergy', amount);

/** Either free or for those who have the pass, and then two at once. */
const newYearGifts: readonly (readonly Gift[])[] = [
  ['energy-bar-1'],
  [eventEnergy(20)],
  ['ny-cookies-4'],
  ['ny-light-5', eventEnergy(30)],
  [crystals(5)],
  ['ny-clothes-3', 'ny-giftbox-1'],
  ['ny-socks-4'],
  [eventEnergy(30)],
  ['ny-decorbox-3', crystals(15)],
  ['ny-giftbox-1'],
  ['ny-lollipop-5'],
  ['ny-snowman-6', eventEnergy(50)],
  [crystals(5)],
  ['ny-decor-6', 'ny-giftbox-1'],
  [eventEnergy(40)],
  ['ny-cocoa-6'],
  ['ny-postcards-5', eventEnergy(50)],
  ['ny-giftbox-1'],
  ['ny-fridge-3', crystals(15)],
  ['ny-sleigh-4'],
  [eventEnergy(50)],
  ['ny-snowglobe-3', 'ny-giftbox-2'],
  [crystals(15)],
  ['ny-postcards-6', eventEnergy(60)],
  ['ny-light-5'],
  ['ny-decor-10', 'ny-giftbox-2'],
  [eventEnergy(60)],
  [crystals(100), eventEnergy(100)],
  ['ny-giftbox-2'],
  [eventEnergy(70)],
  [crystals(50)],
];

export const newYearLevels: BattlePassLevel[] = newYearGifts.map((list, level) =>
  list.length > 1 ? { level, extra: gifts(...list) } : { level, default: gifts(...list) },
);
