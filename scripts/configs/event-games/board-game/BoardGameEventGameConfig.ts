import { service } from '#scripts/common/services';
import { getDateByDayOfWeek, getSeasonalInterval } from '#scripts/utils/calendar';
import type { BoardEventRecord } from '../../board-game/BoardEventConfig';
import {
  AutumnBoardGameBuildings,
  AutumnBoardGameCells,
  AutumnBoardGameField,
  AutumnBoardGameTutorials,
} from '../../board-game/games/autumn';
import {
  DefaultBoardGameBuildings,
  DefaultBoardGameCells,
  DefaultBoardGameField,
  DefaultBoardGameTutorials,
} from '../../board-game/games/default';
import {
  SpringBoardGameBuildings,
  SpringBoardGameCells,
  SpringBoardGameField,
  SpringBoardGameTutorials,
} from '../../board-game/games/spring';
import {
  SummerBoardGameBuildings,
  SummerBoardGameCells,
  SummerBoardGameField,
  SummerBoardGameTutorials,
} from '../../board-game/games/summer';
import {
  WinterBoardGameBuildings,
  WinterBoardGameCells,
  WinterBoardGameField,
  WinterBoardGameTutorials,
} from '../../board-game/games/winter';
import type { SeasonBoard } from '../../board-game/SeasonBoard';
import { ACTIONS } from '../../constants/ActionConstants';
import type { CalendarSeason } from '../../constants/CalendarSeasons';
import { resourcesEnum } from '../../general/resourcesEnum';
import { EventGroup } from '../EventGroup';
import { EventNames } from '../EventNames';
import { EventType } from '../EventType';
import { DAY } from '../recipes/record';
import { everyWeek, weekday } from '../schedules/everyWeek';

const [monday, friday] = [1, 5];

/** Finds the nearest such day, for example the Friday closest to today. */
const closest = (dayOfWeek: number, hourOfDay: number) => () =>
  getDateByDayOfWeek({ dayOfWeek, hourOfDay, getCloserDay: true });

const common = {
  eventType: EventType.Weekly,
  eventGroup: EventGroup.BoardGame,
  disableEventOfferAutoShow: true,
  showInfoWindowAction: ACTIONS.SHOW_BOARD_GAME_INFO_WINDOW,
  movesResourceOnStart: 2,
  firstTutorial: 'battlePass_part1',
  movesResourceToUnlockMultipliers: 10,
  availableMultipliers: [1, 10],
} satisfies Partial<BoardEventRecord>;

/** No longer starts. Players who are in the middle of it can finish it. */
export const DefaultBoardGameEventGameConfig: BoardEventRecord = {
  ...common,
  requiredUserLevel: 5,
  getStartDate: closest(friday, 10),
  getEndDate: closest(monday, 10),
  getCanStartBeforeDate: closest(monday, 9),
  durationAfterStarted: 3 * DAY,
  openEventRoomAction: ACTIONS.START_BOARD_GAME,
  showEventOfferWindowAction: ACTIONS.SHOW_BOARD_GAME_OFFER,
  showNoMovesWindowAction: ACTIONS.SHOW_BOARD_GAME_OFFER,
  showEndWindowAction: ACTIONS.SHOW_BOARD_GAME_END_WINDOW,
  boardGame: {
    field: DefaultBoardGameField,
    cells: DefaultBoardGameCells,
    buildings: DefaultBoardGameBuildings,
    tutorials: DefaultBoardGameTutorials,
  },
  movesResource: resourcesEnum.boardGameDiceRoll,
  premiumPlayerResource: resourcesEnum.boardGamePremiumPlayer,
  completedTutorialsParam: 'boardGameCompletedTutorials',
  eventToShowOffer: EventNames.BOARD_GAME_BATTLE_PASS,
  resourcesBundle: 'default',
};

/** Friday to Monday, every week of the season. */
const weekend = everyWeek({
  announced: weekday('thursday'),
  start: weekday('friday'),
  lastStart: weekday('monday', 9),
  end: weekday('monday'),
});

/** True until a dice board's run has ended for the player. */
const isFirstRun = (): boolean => service('EventGameManager').eventGroupIsFirstStart(EventGroup.BoardGame);

/** Returns when the player's very first run may begin: a day after the balloon event, on any weekday. */
function dayAfterBalloons(): Date {
  const balloons = service('EventGameManager').getEventByName(EventNames.PRECISE_THROW);
  return new Date((balloons?.endedAt.getTime() ?? Number.NaN) + DAY);
}

/** The very first run lasts four days, and all others until the end of the weekend. */
const schedule = {
  ...weekend,
  getStartDate: () => (isFirstRun() ? dayAfterBalloons() : weekend.getStartDate()),
  getEndDate: () => (isFirstRun() ? new Date(Date.now() + 4 * DAY) : weekend.getEndDate()),
};

function season(name: CalendarSeason, boardGame: SeasonBoard) {
  const [lower, upper] = [name.toLowerCase(), name.toUpperCase()] as [
    Lowercase<CalendarSeason>,
    Uppercase<CalendarSeason>,
  ];
  const play = ACTIONS[`START_${upper}_BOARD_GAME`];
  const offer = ACTIONS[`SHOW_${upper}_BOARD_GAME_OFFER`];
  return {
    ...common,
    ...schedule,
    openEventRoomAction: play,
    startGameAction: play,
    showEventOfferWindowAction: offer,
    showNoMovesWindowAction: offer,
    showEndWindowAction: ACTIONS[`SHOW_${upper}_BOARD_GAME_END_WINDOW`],
    showTeaserWindowAction: ACTIONS.SHOW_EVENT_TEASER_WINDOW,
    teaserImage: 'board-game',
    boardGame,
    movesResource: resourcesEnum[`${lower}BoardGameDiceRoll`],
    premiumPlayerResource: resourcesEnum[`${lower}BoardGamePremiumPlayer`],
    completedTutorialsParam: `${lower}BoardGameCompletedTutorials`,
    eventToShowOffer: EventNames[`${upper}_BOARD_GAME_BATTLE_PASS`],
    resourcesBundle: lower,
    scheduledForSeason: name,
    getSeasonalStartDate: () => getSeasonalInterval(name).start,
    getSeasonalEndDate: () => getSeasonalInterval(name).end,
  };
}

export const SpringBoardGameEventGameConfig = {
  ...season('Spring', {
    field: SpringBoardGameField,
    cells: SpringBoardGameCells,
    buildings: SpringBoardGameBuildings,
    tutorials: SpringBoardGameTutorials,
  }),
  // Only shown with the announcement: no board really requires a level. In autumn and winter none is shown.
  requiredUserLevel: 5,
};

export const SummerBoardGameEventGameConfig = {
  ...season('Summer', {
    field: SummerBoardGameField,
    cells: SummerBoardGameCells,
    buildings: SummerBoardGameBuildings,
    tutorials: SummerBoardGameTutorials,
  }),
  // As in spring.
  requiredUserLevel: 5,
};

export const AutumnBoardGameEventGameConfig = season('Autumn', {
  field: AutumnBoardGameField,
  cells: AutumnBoardGameCells,
  buildings: AutumnBoardGameBuildings,
  tutorials: AutumnBoardGameTutorials,
});

export const WinterBoardGameEventGameConfig = season('Winter', {
  field: WinterBoardGameField,
  cells: WinterBoardGameCells,
  buildings: WinterBoardGameBuildings,
  tutorials: WinterBoardGameTutorials,
});
