import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import {
  BattlePassEventGame,
  type BattlePassLevel,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { getNearestMonthlyInterval } from '#scripts/utils/calendar';
import { ACTIONS } from '../../constants/ActionConstants';
import type { CalendarSeason } from '../../constants/CalendarSeasons';
import { seasonPassOffers } from '../../constants/seasonPassOffers';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { rooms } from '../../meta/rooms';
import { all, any, endDateIsOver, event as eventIs, hasLevel, isFreeInRoom, now } from '../conditions';
import { EventNames } from '../EventNames';
import {
  leaveBoard,
  payUnclaimedRewards,
  resetTasks,
  setProgress,
  showGift,
  showWindow,
  tidyBoards,
} from '../hooks/hookKit';
import { passLevels, passOptions, updatePass } from '../recipes/battlePass';
import { type EventFacts, type EventPage, gameOf } from '../recipes/event';
import { levelsOf } from '../recipes/levels';
import { battlePassTasks } from '../recipes/passTasks';
import { crystals, type EventGameRecord, energy, gifts, roomsWithoutOffers } from '../recipes/record';
import { payment, task } from '../recipes/scene';
import { mostRecentHour } from '../schedules/mostRecentHour';
import { threeWindows } from '../schedules/threeWindows';

/** Without packs of cards: while no album runs, such a level would pay a few crystals. */
const midSeasonRewards = passLevels(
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
  ['cabinet-web-box', 'magic-choice-item-box-1'],
  ['energy-bar-1', crystals(30)],
  ['garden-web-box', 'booster-alarm-5'],
  ['improved-choice-item-box-1', 'booster-mirror-3'],
  ['ruby-3', 'designer-pack'],
  ['cash-case-1', 'energy-bar-2'],
  ['booster-mirror-3', 'chest-1'],
  ['choice-chest-1', 'cash-case-2'],
  ['magic-choice-item-box-1', 'magic-choice-chest-1'],
  ['designer-pack', 'magic-chest-1'],
  ['chest-2', crystals(70)],
);

/** Season passes have the levels of the mid-season pass except its last one, and then others. */
const seasonRewards: readonly BattlePassLevel[] = [
  ...midSeasonRewards.slice(0, -1),
  ...passLevels(
    ['energy-bar-1', 'money-case-2'],
    ['ruby-3', 'booster-mirror-4'],
    ['choice-item-box-1', energy(100)],
    ['repair-web-box', 'cash-case-2'],
    ['money-case-1', 'choice-chest-1'],
    ['booster-alarm-3', 'booster-mirror-4'],
    ['energy-bar-1', crystals(40)],
    ['magic-choice-item-box-1', 'tools-pack'],
    ['cabinet-web-box', 'booster-alarm-5'],
    ['ruby-4', 'energy-bar-2'],
    ['cash-case-2', 'shopping-pack'],
    ['choice-chest-1', 'magic-choice-chest-1'],
    ['tools-pack', 'booster-mirror-5'],
    ['energy-bar-2', 'chest-2'],
    ['magic-choice-chest-1', 'magic-chest-1'],
    ['chest-2', crystals(100)],
  ).map((row) => ({ ...row, level: row.level + midSeasonRewards.length - 1 })),
];

/**
 * A player who comes every day and does most tasks reaches the last levels by the end of the pass, even when
 * all rooms are done and orders bring less. `npm run economy` shows it. The last number is the price of each
 * safe, which players with the pass get for further levels. The last level itself costs nearly as much.
 */
const seasonLevels = levelsOf([
  110, 160, 200, 210, 220, 230, 240, 250, 260, 270, 280, 285, 290, 300, 310, 320, 325, 330, 335, 340, 345,
  350, 355, 360, 365, 370, 375, 380, 385, 390, 400, 420, 460, 560, 3800, 4000,
]);

const common: EventGameRecord = {
  availableFromUserLevel: 5,
  requiredUserLevel: 5,
  endlessLevelUp: true,
  lastChanceAvailableLevel: 10,
  safeReward: gifts(crystals(5), energy(20)),
  getDailyTasksStartDate: () => mostRecentHour(10),
  offerCategoryId: 'eventPacks',
  showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
  showPointers: true,
  hidePointersNoBP: true,
};

/**
 * Runs once in each month of the season, between two mid-season passes, which run over the turn of a month.
 * `firstMonth` counts from 0 for January.
 */
function inSeason(season: CalendarSeason, firstMonth: number): EventFacts {
  const [name, key] = [season.toLowerCase(), season.toUpperCase()] as [
    Lowercase<CalendarSeason>,
    Uppercase<CalendarSeason>,
  ];
  const today = new Date();
  // In January and February, the winter that began last year is meant.
  const year = today.getFullYear() - (season === 'Winter' && today.getMonth() < 2 ? 1 : 0);
  const day = (month: number, date: number) => new Date(year, firstMonth + month, date, 10);
  return {
    name: EventNames[`${key}_BATTLE_PASS`],
    levels: seasonLevels,
    record: {
      ...common,
      ...threeWindows([0, 1, 2].map((month) => [day(month, 8), day(month, 24), day(month, 26)])),
      levelResourceType: resourcesEnum[`${name}PassLevel`],
      pointsResourceType: resourcesEnum[`${name}PassPoint`],
      rewards: seasonRewards,
      ...battlePassTasks(`${name}PassPoint`),
      offerId: `event${name}passgoldticketnewbie`,
      extraOfferId: `event${name}passgoldticketpro`,
      showEventOfferAction: seasonPassOffers[season],
      // Has no effect yet: it limits offers with a `showEventOfferWindowAction`, which the pass doesn't have.
      eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
      mainWindow: WINDOWS[`${key}_BATTLE_PASS_MAIN`],
      infoWindow: WINDOWS[`${key}_BATTLE_PASS_INFO`],
      offerWindow: WINDOWS[`${key}_BATTLE_PASS_OFFER`],
    },
  };
}

const scheduledEventStart = { dayOfMonth: 28, hours: 10 };
const scheduledEventEnd = { dayOfMonth: 6, hours: 10 };
const scheduledEventStartEnd = { dayOfMonth: 5, hours: 10 };
const monthly = () => getNearestMonthlyInterval(scheduledEventStart, scheduledEventEnd);

const overTheMonth: EventFacts = {
  name: EventNames.MID_SEASON_BATTLE_PASS,
  levels: {
    ...Object.fromEntries(Object.entries(seasonLevels).slice(0, 20)),
    // Repeats for ever: each time, owners of the pass get one more `safeReward`.
    20: { pointsNeededForNextLevel: 2000, reward: [] },
  },
  record: {
    ...common,
    scheduledEventStart,
    scheduledEventEnd,
    scheduledEventStartEnd,
    getStartDate: () => monthly().start,
    getEndDate: () => monthly().end,
    getCanStartBeforeDate: () => getNearestMonthlyInterval(scheduledEventStart, scheduledEventStartEnd).end,
    levelResourceType: resourcesEnum.midSeasonPassLevel,
    pointsResourceType: resourcesEnum.midSeasonPassPoint,
    rewards: midSeasonRewards,
    ...battlePassTasks('midSeasonPassPoint'),
    offerId: 'eventmiddlepassgoldticketnewbie',
    extraOfferId: 'eventmiddlepassgoldticketpro',
    showEventOfferAction: ACTIONS.SHOW_MID_SEASON_BATTLE_PASS_OFFER_WINDOW,
    // Has no effect yet: it limits offers with a `showEventOfferWindowAction`, which the pass doesn't have.
    eventOfferWindowUnavailableInRooms: [rooms.christmasCourtyard, rooms.chilloutXmas],
    mainWindow: WINDOWS.MID_SEASON_BATTLE_PASS_MAIN,
    infoWindow: WINDOWS.MID_SEASON_BATTLE_PASS_INFO,
    offerWindow: WINDOWS.MID_SEASON_BATTLE_PASS_OFFER,
  },
};

/** Until when the current run over the turn of a month may begin. */
function lastMonthlyStart(): Date {
  const { end } = monthly();
  const { dayOfMonth, hours } = scheduledEventStartEnd;
  return new Date(end.getFullYear(), end.getMonth(), dayOfMonth, hours);
}

/** A run may begin until shortly before its end, so that nobody buys a pass for an hour. */
function isTimeToBegin({ scheduledEventStartEnd, getStartDate, ...dates }: EventGameRecord) {
  // Not `getCanStartBeforeDate`: on the day of the last start, it returns that of the next run.
  if (scheduledEventStartEnd) return now({ gte: getStartDate, lt: lastMonthlyStart });
  return any(
    now({ gte: dates.startDate, lt: dates.startEndDate }),
    now({ gte: dates.secondStartDate, lt: dates.secondStartEndDate }),
    now({ gte: dates.thirdStartDate, lt: dates.thirdStartEndDate }),
  );
}

function seasonPass(
  key: 'SPRING' | 'SUMMER' | 'AUTUMN' | 'WINTER' | 'MID_SEASON',
  shopCategory: string,
  event: EventFacts,
) {
  const { name, record, levels } = event;
  const startWindow: ActionId = ACTIONS[`SHOW_${key}_BATTLE_PASS_START_WINDOW`];
  const endTask = TaskIds[`SHOW_${key}_BATTLE_PASS_END_WINDOW`];
  return {
    ...event,
    game: gameOf(
      BattlePassEventGame,
      event,
      {
        availableCondition: hasLevel(record.availableFromUserLevel ?? 0),
        startCondition: all(
          isFreeInRoom(),
          hasLevel(record.requiredUserLevel ?? 0),
          isTimeToBegin(record),
          endDateIsOver(name),
        ),
        endCondition: endDateIsOver(name),
        onUpdate: updatePass(levels),
        onBeforeStart: async (actions, game) => {
          const answer = await leaveBoard(actions, 'preventEventStart');
          if (answer) return answer;
          setProgress(game, 0);
          service('userStorage').resetShopCategory(shopCategory);
          // At present, no scene has the first id.
          await resetTasks(actions, [TaskIds[`SHOW_${key}_BATTLE_PASS_INTRO`], endTask]);
          game.resetParams();
          await actions.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame: game });
          return undefined;
        },
        onStarted: async (actions, game) => {
          const options = { eventGame: game };
          await showWindow(actions, startWindow, options, WindowComponent.EVENT_CLOSE);
        },
        onEnded: tidyBoards,
      },
      passOptions(record, name),
    ),
    tasks: {
      // Pays what is left, and shows players without the pass once more what they would have had.
      end: task(
        endTask,
        all(isFreeInRoom(), eventIs(name, { isEnded: true })),
        payment(name, async (actions) => {
          const isPaid = await payUnclaimedRewards(actions, ACTIONS[`SHOW_${key}_BATTLE_PASS_END_WINDOW`]);
          if (!isPaid) return { preventTaskExecute: true };
          const pass = service('EventGameManager').getEventByName<BattlePassEventGame>(name);
          // `checkLastChanceLevelCondition` is true while the level is too low for this window.
          if (pass && !pass.hasBattlePass() && !pass.checkLastChanceLevelCondition()) {
            await showGift(actions, ACTIONS[`SHOW_${key}_BATTLE_PASS_LAST_CHANCE_WINDOW`]);
          }
          // Other scenes wait for the next check.
          return { stopPropagation: true };
        }),
      ),
    },
  } satisfies EventPage;
}

/** The passes of the four seasons, and the one that runs in the gaps between their runs. */
export const seasonPasses = [
  seasonPass('SPRING', 'eventPacksSpringBattlePass', inSeason('Spring', 2)),
  seasonPass('SUMMER', 'eventPacksSummerBattlePass', inSeason('Summer', 5)),
  seasonPass('AUTUMN', 'eventPacksAutumnBattlePass', inSeason('Autumn', 8)),
  seasonPass('WINTER', 'eventPacksWinterBattlePass', inSeason('Winter', 11)),
  seasonPass('MID_SEASON', 'eventPacksMidSeasonBattlePass', overTheMonth),
];
