import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import type { BattlePassConfig } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { ACTIONS } from '../../constants/ActionConstants';
import type { CalendarSeason } from '../../constants/CalendarSeasons';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay, payItem } from '../../general/rewardRecord';
import { type EventName, EventNames } from '../EventNames';
import { passLevels } from '../recipes/battlePass';
import { levelsOf } from '../recipes/levels';
import { crystals, energy } from '../recipes/record';

const dice = (amount: number) => pay('boardGameDiceRoll', amount);

const defaultRewards = passLevels(
  ['energy-3', 'plant-tree-5'],
  ['design-food-4', 'energy-5'],
  ['plant-flower-3', crystals(10)],
  ['money-5', 'energy-bar-1'],
  [dice(3), 'cash-case-1'],
  ['booster-alarm-3', dice(10)],
  ['garden-tool-6', 'money-case-1'],
  ['energy-3', crystals(20)],
  ['money-case-1', 'money-6'],
  ['cash-case-1', 'money-case-1'],
  ['energy-bar-1', dice(15)],
  ['money-5', 'chest-1'],
  [dice(5), 'cash-case-2'],
  ['cash-case-1', 'money-case-1'],
  ['chest-1', 'energy-5'],
  ['booster-scissors-5', 'magic-chest-1'],
  ['money-case-1', 'booster-scissors-6'],
  ['design-tool-7', 'money-case-2'],
  ['ruby-5', 'chest-1'],
  ['plant-box-5', crystals(50)],
  ['energy-5', 'energy-bar-2'],
  ['magic-chest-1', 'shopping-pack'],
  ['cash-case-2', 'ruby-5'],
  ['designer-pack', 'booster-mirror-5'],
  ['booster-mirror-5', 'tools-pack'],
  ['magic-chest-2', crystals(170)],
);

const seasonRewards = passLevels(
  [energy(15), crystals(10)],
  ['ruby-2', 'booster-mirror-2'],
  ['design-web-box', energy(30)],
  ['energy-3', 'choice-chest-1'],
  ['garden-web-box', 'money-case-1'],
  ['booster-alarm-3', 'boardgame-box-1'],
  ['choice-item-box-1', energy(45)],
  ['energy-4', 'money-case-1'],
  ['money-case-1', 'improved-choice-item-box-1'],
  ['boardgame-box-1', 'daily-case-1'],
  ['cleaning-web-box', energy(75)],
  ['money-6', 'designer-pack'],
  ['choice-chest-1', crystals(30)],
  ['magic-choice-item-box-1', 'improved-magic-choice-item-box-1'],
  ['boardgame-box-1', energy(100)],
  ['chest-1', 'magic-chest-1'],
);

/** The last number repeats for ever: each time it is reached, owners of the pass get one more `safeReward`. */
const seasonPoints = levelsOf([45, 60, 75, 100, 85, 95, 110, 125, 145, 165, 185, 210, 245, 220, 335, 400]);

/** The points that each pass needs from level to level. */
export const boardGamePassLevels: Partial<Record<EventName, EventLevelTable>> = {
  [EventNames.BOARD_GAME_BATTLE_PASS]: levelsOf([
    30, 50, 40, 65, 35, 50, 75, 60, 90, 65, 70, 85, 50, 90, 160, 95, 115, 80, 160, 180, 100, 80, 95, 130, 280,
  ]),
  [EventNames.SPRING_BOARD_GAME_BATTLE_PASS]: seasonPoints,
  [EventNames.SUMMER_BOARD_GAME_BATTLE_PASS]: seasonPoints,
  [EventNames.AUTUMN_BOARD_GAME_BATTLE_PASS]: seasonPoints,
  [EventNames.WINTER_BOARD_GAME_BATTLE_PASS]: seasonPoints,
};

const common = {
  infoWindow: WINDOWS.BOARD_GAME_BATTLE_PASS_INFO,
  showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
  offerCategoryId: 'eventPacks',
} satisfies BattlePassConfig;

/** The pass of the former dice board, which no longer starts. */
export const DefaultBoardGameBattlePassEventGameConfig = {
  ...common,
  masterEvent: EventNames.BOARD_GAME,
  rewards: defaultRewards,
  mainWindow: WINDOWS.BOARD_GAME_BATTLE_PASS_MAIN,
  showEventOfferAction: ACTIONS.SHOW_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW,
  levelResourceType: resourcesEnum.boardGamePassLevel,
  pointsResourceType: resourcesEnum.boardGamePassPoint,
  offerId: 'eventboardgamesilverticket1',
} satisfies BattlePassConfig;

function season(name: CalendarSeason) {
  const [lower, upper] = [name.toLowerCase(), name.toUpperCase()] as [
    Lowercase<CalendarSeason>,
    Uppercase<CalendarSeason>,
  ];
  return {
    ...common,
    hidePointersNoBP: true,
    endlessLevelUp: true,
    masterEvent: EventNames[`${upper}_BOARD_GAME`],
    rewards: seasonRewards,
    safeReward: [payItem('boardgame-box-1')],
    mainWindow: WINDOWS[`${upper}_BOARD_GAME_BATTLE_PASS_MAIN`],
    showEventOfferAction: ACTIONS[`SHOW_${upper}_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW`],
    levelResourceType: resourcesEnum[`${lower}BoardGamePassLevel`],
    pointsResourceType: resourcesEnum[`${lower}BoardGamePassPoint`],
    offerId: `eventboardgame${lower}silverticket1`,
  } satisfies BattlePassConfig;
}

export const SpringBoardGameBattlePassEventGameConfig = season('Spring');
export const SummerBoardGameBattlePassEventGameConfig = season('Summer');
export const AutumnBoardGameBattlePassEventGameConfig = season('Autumn');
export const WinterBoardGameBattlePassEventGameConfig = season('Winter');
