import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { EventLevel, EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import { type Gift, gifts } from './records/entry';

interface Climb {
  /** The number of the first level. */
  from?: 0 | 1;
  to: number;
  /** Points of the first levels. */
  first: readonly number[];
  /** Of the level before the last one; what lies between rises evenly. */
  last?: number;
  /** Of the last level. Nothing: nobody goes beyond it. */
  top: number | null;
}

const STEP = 5;

function climb({ from = 1, to, first, last, top }: Climb): EventLevelTable {
  const begin = from + first.length - 1;
  const [low, end, high] = [first.at(-1) ?? 0, last === undefined ? to : to - 1, last ?? top ?? 0];
  const points = (level: number): number | null => {
    if (level === to) return top;
    if (level <= begin) return first[level - from];
    return Math.round((low + ((high - low) * (level - begin)) / (end - begin)) / STEP) * STEP;
  };
  const levels = Array.from({ length: to - from + 1 }, (_, index) => from + index);
  const row = (level: number): EventLevel => ({ pointsNeededForNextLevel: points(level), reward: [] });
  return Object.fromEntries(levels.map((level) => [level, row(level)]));
}

const list = (points: readonly number[]): EventLevelTable =>
  Object.fromEntries(
    points.map((pointsNeededForNextLevel, level) => [level, { pointsNeededForNextLevel, reward: [] }]),
  );

const season = climb({ from: 0, to: 35, first: [110, 160, 200], last: 3800, top: 4000 });
const midSeason = {
  ...Object.fromEntries(Object.entries(season).slice(0, 20)),
  20: { pointsNeededForNextLevel: 2000, reward: [] },
};
const seasonBoard = list([45, 60, 75, 100, 85, 95, 110, 125, 145, 165, 185, 210, 245, 220, 335, 400]);

const swim = (points: number | null, ...reward: readonly Gift[]): EventLevel => ({
  pointsNeededForNextLevel: points,
  reward: gifts(...reward),
});

/**
 * How many points lead from a level to the next one. Most events pay nothing by themselves: their levels open tasks
 * or rewards that the player takes.
 */
export const EventLevels: Readonly<Record<string, EventLevelTable | undefined>> = {
  [EventNames.OFFICE_PARTY]: climb({ to: 16, first: [5, 40, 60], last: 450, top: null }),
  [EventNames.OFFICE_PARTY_NEW]: climb({ to: 16, first: [30, 45, 35], last: 450, top: null }),
  [EventNames.CASH_DASH]: list([
    130, 200, 270, 420, 540, 680, 850, 1030, 1180, 1360, 1550, 1750, 1980, 2330, 2840, 2000,
  ]),
  [EventNames.SWIM_DAY]: {
    1: swim(5, 'energy-bar-1'),
    2: swim(90, 'ruby-2'),
    3: swim(110, 'choice-item-box-1'),
    4: swim(130, 'money-case-1', 'card-set-1'),
    5: swim(150, 'energy-bar-1', 'cabinet-web-box'),
    6: swim(165, 'money-case-1', 'card-set-2'),
    7: swim(180, 'designer-pack'),
    8: swim(195, 'ruby-4', 'card-set-3'),
    9: swim(210, 'choice-chest-1'),
    10: swim(250, 'magic-chest-1', 'money-case-1', 'card-set-4'),
    11: swim(null),
  },
  [EventNames.GARDEN_PARTY]: climb({ to: 18, first: [50, 130, 140], last: 790, top: 0 }),
  [EventNames.SPRING_BATTLE_PASS]: season,
  [EventNames.SUMMER_BATTLE_PASS]: season,
  [EventNames.AUTUMN_BATTLE_PASS]: season,
  [EventNames.WINTER_BATTLE_PASS]: season,
  [EventNames.MID_SEASON_BATTLE_PASS]: midSeason,
  [EventNames.MAKEOVER_1]: climb({ to: 10, first: [30, 65, 80], last: 200, top: 0 }),
  [EventNames.MAKEOVER_2]: climb({ to: 8, first: [40, 90, 150], last: 320, top: 0 }),
  [EventNames.MAKEOVER_3]: climb({ to: 8, first: [40, 110, 140], last: 450, top: 0 }),
  [EventNames.BOARD_GAME_BATTLE_PASS]: list([
    30, 50, 40, 65, 35, 50, 75, 60, 90, 65, 70, 85, 50, 90, 160, 95, 115, 80, 160, 180, 100, 80, 95, 130, 280,
  ]),
  [EventNames.SPRING_BOARD_GAME_BATTLE_PASS]: seasonBoard,
  [EventNames.SUMMER_BOARD_GAME_BATTLE_PASS]: seasonBoard,
  [EventNames.AUTUMN_BOARD_GAME_BATTLE_PASS]: seasonBoard,
  [EventNames.WINTER_BOARD_GAME_BATTLE_PASS]: seasonBoard,
  [EventNames.HALLOWEEN]: climb({ to: 12, first: [30, 65, 75], last: 560, top: 0 }),
  [EventNames.XMAS]: climb({ to: 20, first: [40, 65, 80], last: 680, top: 0 }),
  [EventNames.NEW_YEAR]: climb({ from: 0, to: 30, first: [20, 30, 45], top: 800 }),
  [EventNames.MAKEOVER_RUDUR_1]: climb({ to: 12, first: [30, 65, 80], last: 300, top: 0 }),
  [EventNames.MAKEOVER_RUDUR_2]: climb({ to: 10, first: [40, 90, 120], last: 350, top: 0 }),
  [EventNames.MAKEOVER_RUDUR_3]: climb({ to: 11, first: [60, 120, 140], last: 380, top: 0 }),
};
