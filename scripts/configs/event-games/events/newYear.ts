import { DI } from '@quorvane/corebits';
import { globals } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { packs, staying } from '#scripts/meta/actions/shop/packWindows';
import { fail, gift, level, openRoom, plain, win } from '#scripts/meta/actions/windows/events/eventRows';
import { RestartableEventEndCondition } from '#scripts/meta/conditions/eventDates';
import {
  BattlePassEventGame,
  type BattlePassLevel,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import { rooms } from '../../meta/rooms';
import { level as levelWindow } from '../../windows/families';
import { all, any, event as eventIs, isFreeInRoom, not, now } from '../conditions';
import { EventNames } from '../EventNames';
import { leaveBoard, leaveEventRoom, payUnclaimedRewards, resetEvent, resetTasks } from '../hooks/hookKit';
import { raiseEventLevel } from '../hooks/levelHooks';
import { goTo, offerGift } from '../hooks/taskHooks';
import { passOptions, updatePass } from '../recipes/battlePass';
import {
  type EventFacts,
  type EventPage,
  eventGame,
  gameOf,
  hasLasted,
  isAnnounced,
  mayBegin,
  noOtherExclusive,
  notSince,
} from '../recipes/event';
import { rising } from '../recipes/levels';
import { isSoldOut, resetPurchases } from '../recipes/offer';
import { crystals, DAY, type Gift, gifts, HOUR } from '../recipes/record';
import { before, failTask, isActive, payment, task } from '../recipes/scene';
import { startedAt } from '../recipes/stored';
import { mostRecentHour } from '../schedules/mostRecentHour';

const { NEW_YEAR, NEW_YEAR_BATTLE_PASS, NEW_YEAR_OFFER } = EventNames;

const availableAfter = '2025-12-26T12:00:00';
const availableBefore = '2026-01-06T12:00:00';

const DURATION = 14 * DAY;

const things = (name: string, count: number): string[] =>
  Array.from({ length: count }, (_, index) => `House_Christmas_Courtyard_${name}_${index + 1}`);

const fair: EventFacts = {
  name: NEW_YEAR,
  levels: rising({ from: 0, to: 30, first: [20, 30, 45], top: 800 }),
  record: {
    availableAfter,
    availableBefore,
    availableFromUserLevel: 6,
    requiredUserLevel: 6,
    requiredEventLevelToComplete: 0,
    durationAfterStarted: DURATION,
    restartDelayAfterEnded: 30 * DAY,
    endlessLevelUp: true,
    levelResourceType: resourcesEnum.newYearLevel,
    pointsResourceType: resourcesEnum.newYearPoint,
    relatedRoomConfigId: rooms.christmasCourtyard,
    introReward: [],
    // Paid by the room's story, with the photo of the finished courtyard.
    completionReward: gifts(pay('eventEnergy', 100), crystals(70), 'chest-1', 'magic-chest-1', 'tools-pack'),
    battlePass: NEW_YEAR_BATTLE_PASS,
    showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
    showProgressWindowAction: ACTIONS.SHOW_NEW_YEAR_EVENT_LEVEL_WINDOW,
    progressRoomAction: ACTIONS.SHOW_NEW_YEAR_EVENT_LEVEL_WINDOW,
    openEventRoomAction: ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR,
    leaveEventRoomAction: ACTIONS.BACK_TO_LAST_ROOM,
    toyShopWindow: WINDOWS.NEW_YEAR_TOY_SHOP,
    toyGroups: [
      { availableAfterTask: 15, bigCard: false, toys: things('Toy', 20) },
      { availableAfterTask: 39, bigCard: true, toys: things('Star', 3) },
      { availableAfterTask: 39, bigCard: true, toys: things('Garland', 3) },
    ],
  },
};

/** The winter fair is played on a board of its own, with its own energy, until the holidays are over. */
export const newYear = {
  ...fair,
  game: eventGame(fair, {
    exclusive: true,
    availableCondition: isAnnounced(fair),
    startCondition: mayBegin(fair, noOtherExclusive(NEW_YEAR)),
    endCondition: hasLasted(fair),
    onUpdate: raiseEventLevel(fair.levels),
    onBeforeStart: async (actions, game) => {
      const answer = await leaveBoard(actions, 'preventEventStart');
      if (answer) return answer;
      const userStorage = service('userStorage');
      delete userStorage.getMergeGames()['newYear'];
      userStorage.setResource(resourcesEnum.eventEnergy, 200, false);
      userStorage.setResource(resourcesEnum.snowflake, 25, false);
      const tasks = [TaskIds.SHOW_NEW_YEAR_INTRO_REWARD_WINDOW, TaskIds.SHOW_NEW_YEAR_FAIL_WINDOW];
      return resetEvent(actions, game, { level: 0, tasks });
    },
    onBeforeEnd: async (actions, game) =>
      (await leaveEventRoom(actions, game, 'preventEventEnd')) ?? leaveBoard(actions, 'preventEventEnd'),
  }),
  tasks: {
    intro: task(
      TaskIds.SHOW_NEW_YEAR_INTRO_REWARD_WINDOW,
      all(isFreeInRoom(), isActive(NEW_YEAR)),
      before(async (actions, self) => {
        // The window gives nothing: the first energy and snowflakes came when the event began.
        const refusal = await offerGift(actions, self, ACTIONS.SHOW_NEW_YEAR_EVENT_INTRO_WINDOW, {
          dialog: 'dialog_ny_intro',
          reward: [],
        });
        if (refusal) return refusal;
        // The current room decides which merge board opens. The board comes first, so this also does what
        // otherwise happens when the player enters the room.
        const storage = service('userStorage');
        storage.setParam('currentRoomConfigId', rooms.christmasCourtyard);
        globals.currentRoom = storage.getCurrentRoom();
        const game = service('EventGameManager').getEventByName(NEW_YEAR);
        if (game?.isActive) game.isRelatedRoomOpened = true;
        return goTo(actions, SceneName.Merge);
      }),
    ),
    // Nobody can win or lose the fair, so this tells every player that it is over.
    over: failTask(
      TaskIds.SHOW_NEW_YEAR_FAIL_WINDOW,
      fair,
      eventFollowUps.SHOW_NEW_YEAR_FAIL_WINDOW,
      eventIs(NEW_YEAR, { isEnded: true }),
    ),
  },
  actions: {
    [ACTIONS.SHOW_NEW_YEAR_EVENT_INTRO_WINDOW]: gift('NEW_YEAR_INTRO'),
    // The same window as for Christmas (`xmas.ts`), with the fair's texts and colours.
    [ACTIONS.SHOW_NEW_YEAR_EVENT_LEVEL_WINDOW]: level('XMAS_LEVEL', {
      event: NEW_YEAR,
      room: 'christmasCourtyard',
      options: levelWindow('newYear'),
      info: eventFollowUps.SHOW_NEW_YEAR_INFO,
      openRoom: ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR,
    }),
    [eventFollowUps.SHOW_NEW_YEAR_INFO]: plain('NEW_YEAR_BATTLE_PASS_INFO'),
    // The photo of the finished courtyard; the story goes on afterwards.
    [ACTIONS.SHOW_NEW_YEAR_EVENT_PHOTO_WINDOW]: win('NEW_YEAR_FINAL_WIN'),
    [eventFollowUps.SHOW_NEW_YEAR_FAIL_WINDOW]: fail('NEW_YEAR_FINAL_FAIL', 'christmasCourtyard'),
    [ACTIONS.OPEN_EVENT_ROOM_NEW_YEAR]: openRoom('christmasCourtyard'),
  },
} satisfies EventPage;

const eventEnergy = (amount: number): RewardRecord => pay('eventEnergy', amount);

/** A single gift is free; two at once are for those who have the pass. */
const passGifts: readonly (readonly Gift[])[] = [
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

const passRewards: BattlePassLevel[] = passGifts.map((list, level) =>
  list.length > 1 ? { level, extra: gifts(...list) } : { level, default: gifts(...list) },
);

const pass: EventFacts = {
  name: NEW_YEAR_BATTLE_PASS,
  record: {
    masterEvent: NEW_YEAR,
    getStartedAt: startedAt(NEW_YEAR_BATTLE_PASS),
    // The fair itself stores no end. Without one, the pass would have no time left, and no button in the room.
    getEndDate: () => new Date(startedAt(NEW_YEAR)().getTime() + DURATION),
    endlessLevelUp: true,
    rewards: passRewards,
    safeReward: gifts('ny-giftbox-1', 'ny-giftbox-2'),
    showPointers: false,
    hidePointersNoBP: false,
    offerCategoryId: 'eventPacks',
    offerId: 'eventnewyearpassgoldticketnewbie',
    showEventWindowAction: ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW,
    showEventOfferAction: ACTIONS.SHOW_NEW_YEAR_BATTLE_PASS_OFFER_WINDOW,
    mainWindow: WINDOWS.NEW_YEAR_BATTLE_PASS_MAIN,
    infoWindow: WINDOWS.NEW_YEAR_BATTLE_PASS_INFO,
    offerWindow: WINDOWS.NEW_YEAR_BATTLE_PASS_OFFER,
  },
};

/** A pass that begins, climbs and ends with the fair, which has the points and the dates. */
export const newYearBattlePass = {
  ...pass,
  game: gameOf(
    BattlePassEventGame,
    pass,
    {
      startCondition: isActive(NEW_YEAR),
      endCondition: not(isActive(NEW_YEAR)),
      // This pass has neither tasks nor levels of its own, so neither its updates nor
      // `UPDATE_BATTLE_PASS_TASKS` below change anything.
      onUpdate: updatePass(),
      onBeforeStart: async (actions, game) => {
        const answer = await leaveBoard(actions, 'preventEventStart');
        if (answer) return answer;
        service('userStorage').resetShopCategory('eventPacksNewYearBattlePass');
        await resetTasks(actions, [TaskIds.SHOW_NEW_YEAR_BATTLE_PASS_END_WINDOW]);
        game.resetParams();
        await actions.run(ACTIONS.UPDATE_BATTLE_PASS_TASKS, { eventGame: game });
        return undefined;
      },
    },
    passOptions({ offerId: pass.record.offerId, levelResourceType: fair.record.levelResourceType }, NEW_YEAR),
  ),
  tasks: {
    // A player who has taken everything needs no window.
    end: task(
      TaskIds.SHOW_NEW_YEAR_BATTLE_PASS_END_WINDOW,
      all(isFreeInRoom(), eventIs(NEW_YEAR_BATTLE_PASS, { isEnded: true })),
      payment(NEW_YEAR_BATTLE_PASS, async (actions) => {
        const game = service('EventGameManager').getEventByName<BattlePassEventGame>(NEW_YEAR_BATTLE_PASS);
        if (!game?.getPossibleRewards().length) return undefined;
        const isPaid = await payUnclaimedRewards(actions, eventFollowUps.SHOW_NEW_YEAR_PASS_END_WINDOW);
        return isPaid ? undefined : { preventTaskExecute: true };
      }),
    ),
  },
} satisfies EventPage;

/** The hour at which a new day of the offer begins. */
const OFFER_HOUR = 5;

const offer: EventFacts = {
  name: NEW_YEAR_OFFER,
  record: {
    availableAfter,
    availableBefore,
    getAvailableDate: () => mostRecentHour(OFFER_HOUR),
    getStartDate: () => mostRecentHour(OFFER_HOUR),
    maxDuration: 24 * HOUR,
    startingHour: OFFER_HOUR,
    restartHour: OFFER_HOUR,
    relatedOffer: NEW_YEAR,
    relatedRoomConfigId: rooms.christmasCourtyard,
    eventOfferWindowAvailableInRooms: [rooms.christmasCourtyard],
    eventOfferWindowUnavailableInRooms: [rooms.officePartyNew, rooms.chilloutXmas],
    showOnlyInRelatedRoom: true,
    needToSkipShowOfferOnStart: true,
    // The offer doesn't open by itself before the room's story has reached this step.
    showEventOfferAfterMinRoomTutorialStep: 3,
    boughtOffersCountToComplete: 3,
    showEventOfferWindowAction: ACTIONS.SHOW_NEW_YEAR_EVENT_OFFER_WINDOW,
  },
};

/** An offer that returns every day, in the room where the new year is celebrated. */
export const newYearOffer = {
  ...offer,
  game: eventGame(offer, {
    startCondition: all(
      isActive(NEW_YEAR),
      now({ gte: () => new Date(availableAfter), lt: () => new Date(availableBefore) }),
      notSince(NEW_YEAR_OFFER, () => mostRecentHour(OFFER_HOUR)),
    ),
    completeCondition: isSoldOut(offer),
    endCondition: any(
      not(isActive(NEW_YEAR)),
      DI.instance(RestartableEventEndCondition, {
        eventName: NEW_YEAR_OFFER,
        maxDuration: offer.record.maxDuration,
        startingHour: OFFER_HOUR,
        eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
      }),
    ),
    onBeforeStart: resetPurchases,
  }),
  actions: {
    [ACTIONS.SHOW_NEW_YEAR_EVENT_OFFER_WINDOW]: packs(
      WINDOWS.NEW_YEAR_OFFER,
      'eventPacksNewYear',
      NEW_YEAR_OFFER,
      staying,
    ),
  },
} satisfies EventPage;
