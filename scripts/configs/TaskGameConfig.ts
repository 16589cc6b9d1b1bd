import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { globalEvents, globals } from '@quorvane/stage';
import { CollectionGameTaskConfig } from '#scripts/card-collection/CollectionGameTaskConfig';
import { HudEvents } from '../common/HudEvents';
import { service } from '../common/services';
import type { UserStorage } from '../legacy/components/saved-data/userStorage';
import { windowFollowUps } from '../meta/actions/windows/windowFollowUps';
import { CompleteMergeTutorialCondition } from '../meta/conditions/board/CompleteMergeTutorialCondition';
import { CompleteBoardGameTutorialCondition } from '../meta/conditions/live-events/CompleteBoardGameTutorialCondition';
import { AppRatedCondition } from '../meta/conditions/player/AppRatedCondition';
import { LastRoomRatingWindowShownCondition } from '../meta/conditions/player/LastRoomRatingWindowShownCondition';
import { RatingWindowAvailableCondition } from '../meta/conditions/player/RatingWindowAvailableCondition';
import { UserDataRequireValueCondition } from '../meta/conditions/player/UserDataRequireValueCondition';
import { AllRoomsCompletedCondition } from '../meta/conditions/rooms/AllRoomsCompletedCondition';
import { RoomTasksFullRewardReceivedCondition } from '../meta/conditions/rooms/RoomTasksFullRewardReceivedCondition';
import { RoomTasksHalfRewardReceivedCondition } from '../meta/conditions/rooms/RoomTasksHalfRewardReceivedCondition';
import { ShowNewRoomAvailableWindowCondition } from '../meta/conditions/rooms/ShowNewRoomAvailableWindowCondition';
import { ExecutedYesterdayOrBeforeTaskGameCondition } from '../meta/conditions/task-games/ExecutedYesterdayOrBeforeTaskGameCondition';
import { ChampionshipEnabledCondition } from '../meta/modules/championship/conditions/ChampionshipConditions';
import type { BattlePassEventGame } from '../meta/modules/events/event-games/BattlePassEventGame';
import { TaskGame, type TaskHook } from '../meta/modules/tasks/TaskGame';
import { SceneName } from '../scene-manager/SceneName';
import { config } from './config';
import { ACTIONS } from './constants/ActionConstants';
import { eventFollowUps } from './constants/eventFollowUps';
import { type TaskId, TaskIds } from './constants/TaskIds';
import { DefaultBoardGameEventGameConfig } from './event-games/board-game/BoardGameEventGameConfig';
import {
  all,
  any,
  type Condition,
  event,
  eventSince,
  hasLevel,
  inCourtyard,
  inScene,
  isFreeInRoom,
  not,
  now,
  param,
  played,
  windowIsOpen,
} from './event-games/conditions';
import { type EventName, EventNames } from './event-games/EventNames';
import { recordOf } from './event-games/events/recipe';
import { showGift, showWindow } from './event-games/hooks/hookKit';
import { ending, goTo, intro, notice, offerGift, podium, rewardOf } from './event-games/hooks/taskHooks';
import { crystals, gifts } from './event-games/records/entry';
import { isFurnished } from './meta/furnishedRooms';
import { metaItemsEnum } from './meta/metaItemsEnum';
import { type RoomKey, rooms } from './meta/rooms';

const userStorage = DI.cfg('userStorage');
const { general } = config;

interface Recipe {
  onBeforeExecute?: TaskHook;
  onExecuted?: TaskHook;
  resetCondition?: InstanceBuilderDI;
  storageAdapter?: InstanceBuilderDI;
  contextData?: object;
  enabled?: boolean;
}

/** A scene that is played once, as soon as its condition holds. */
const task = (taskId: TaskId, executionCondition: Condition, recipe: Recipe = {}) =>
  DI.instance(TaskGame, {
    taskId,
    enabled: true,
    executionCondition,
    storageAdapter: DI.cfg('TaskGameStorageAdapter'),
    actionManager: DI.cfg('ActionManager'),
    ...recipe,
  });

const before = (onBeforeExecute: TaskHook): Recipe => ({ onBeforeExecute });

const isActive = (name: EventName) => event(name, { isActive: true });
const isWon = (name: EventName) => event(name, { isCompleted: true });
const isLost = (name: EventName) => all(event(name, { isCompleted: false }), event(name, { isEnded: true }));
/** Also over the merge board, from which the scene itself leads back into the room. */
const isQuiet = () => all(not(windowIsOpen()), not(inCourtyard()));

const introTask = (taskId: TaskId, name: EventName, window: ActionId, dialog?: string) =>
  task(taskId, all(isFreeInRoom(), isActive(name)), before(intro(name, window, dialog)));
const winTask = (taskId: TaskId, name: EventName, window: ActionId) =>
  task(
    taskId,
    all(isFreeInRoom(), isWon(name)),
    before((actions, self) => ending(window, { reward: rewardOf(name, 'completionReward') })(actions, self)),
  );
const failTask = (taskId: TaskId, name: EventName, window: ActionId, isOver = isLost(name)) =>
  task(taskId, all(isFreeInRoom(), isOver), before(ending(window)));

// What is not bound to an event

/** The present for signing in, which the room's checks also ask for by itself. */
const signInReward = task(
  TaskIds.GIVE_REWARD_BY_SIGN_IN,
  all(
    isFreeInRoom(),
    DI.instance(UserDataRequireValueCondition, userStorage, {
      _isLoginRewardCanReceive: true,
      _isLoginRewardReceived: false,
    }),
  ),
  {
    contextData: { userStorage, config: { rewards: gifts(crystals(20), 'energy-bar-1') } },
    onBeforeExecute: async (actions, { contextData }) => {
      const { userStorage: storage, config: settings } = contextData as {
        userStorage: UserStorage;
        config: { rewards: object[] };
      };
      const isTaken = await showGift(actions, ACTIONS.SHOW_AUTH_REWARDS_WINDOW, {
        reward: settings.rewards,
        rewardSource: 'userSignInReward',
        onPaid: () => storage.setParam('_isLoginRewardReceived', true),
      });
      return isTaken ? undefined : { preventTaskExecute: true };
    },
  },
);

const birthday = task(
  TaskIds.SHOW_GAME_BIRTHDAY_WINDOW,
  all(isFreeInRoom(), isActive(EventNames.GAME_BIRTHDAY_2025_OFFERS)),
  before(async (actions, self) => {
    const answer = await offerGift(actions, self, ACTIONS.SHOW_GAME_BIRTHDAY_WINDOW, {
      rewards: general.gameBirthdayRewards,
      rewardSource: 'gameBirthday2025',
    });
    const offer = recordOf(EventNames.GAME_BIRTHDAY_2025_OFFERS).showEventOfferWindowAction;
    if (!answer && offer) await showWindow(actions, offer);
    return answer;
  }),
);

/** Whoever closes it without a word is asked again in a later room. */
const rating = task(
  TaskIds.SHOW_RATE_WINDOW,
  all(
    isFreeInRoom(),
    DI.instance(RatingWindowAvailableCondition, { rateConfig: DI.cfg('RateGameConfig') }),
    not(DI.instance(AppRatedCondition, { userStorage })),
    // Before, there is little to judge.
    DI.instance(RoomTasksHalfRewardReceivedCondition, { userStorage, roomConfigId: rooms.officeStudio }),
    DI.instance(RoomTasksHalfRewardReceivedCondition, { userStorage, isCurrentRoom: true }),
    DI.instance(LastRoomRatingWindowShownCondition, { userStorage }),
  ),
  before(async (actions) => {
    await showWindow(actions, ACTIONS.SHOW_RATING_WINDOW);
    const storage = service('userStorage');
    const room = storage.getParam('currentRoomConfigId');
    if (typeof room === 'number') storage.setParam('lastRoomRatingWindowShown', room);
    return storage.getParam('isAppRated') ? undefined : { preventTaskExecute: true };
  }),
);

const compensation = task(
  TaskIds.SHOW_GALLERY_COMPENSATION_WINDOW,
  isFreeInRoom(),
  before(async (actions, self) => {
    const level = service('userStorage').getResource(general.resources.experienceLevel);
    // Newcomers have nothing to be compensated for.
    if (level < general.requiredLevelToGalleryCompensation) return undefined;
    return offerGift(actions, self, ACTIONS.SHOW_COMPENSATION_WINDOW, {
      reward: general.galleryCompensation,
      textsConfig: {
        header: 'authCompensationWindowHeader',
        message: 'authCompensationWindowText',
        rewardsLabel: 'rewardWindowRewardsLabel',
      },
      messageWidth: 1750,
    });
  }),
);

// Ends of chapters

type Chapter = 'CAPTAIN_JETTY' | 'SURFER_WEDDING' | 'RUDUR_GALLERY' | 'OLD_THEATRE' | 'MUSIC_BAR';

const chapter = (key: Chapter, room: RoomKey) =>
  task(
    TaskIds[`SHOW_${key}_CHAPTER_COMPLETE_WINDOW`],
    all(
      isFreeInRoom(),
      DI.instance(RoomTasksFullRewardReceivedCondition, { userStorage, roomConfigId: rooms[room] }),
    ),
    before((actions, self) =>
      offerGift(actions, self, ACTIONS[`SHOW_${key}_CHAPTER_COMPLETE_WINDOW`], {
        reward: config.meta.roomsConfig[rooms[room]]?.completionWindowReward,
      }),
    ),
  );

const nextChapter = task(
  TaskIds.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW,
  all(isFreeInRoom(), played(TaskIds.SHOW_CAPTAIN_JETTY_CHAPTER_COMPLETE_WINDOW)),
  before(notice(ACTIONS.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW)),
);

/** Once for each room that can be opened. */
const newRoom = task(
  TaskIds.SHOW_NEW_ROOM_AVAILABLE_WINDOW,
  all(isFreeInRoom(), DI.instance(ShowNewRoomAvailableWindowCondition)),
  {
    storageAdapter: DI.cfg('LastRoomTaskGameStorageAdapter'),
    onBeforeExecute: notice(windowFollowUps.SHOW_NEW_ROOM_AVAILABLE),
  },
);

/** All rooms are done: now others are the challenge. */
const trophyRoom = task(
  TaskIds.GO_TO_TROPHY_ROOM,
  all(
    isFreeInRoom(),
    DI.instance(ChampionshipEnabledCondition, DI.self()),
    DI.instance(AllRoomsCompletedCondition, {
      config: DI.raw(config),
      metaHelper: DI.cfg('metaHelper'),
      userStorage,
    }),
    played(TaskIds.SHOW_MUSIC_BAR_CHAPTER_COMPLETE_WINDOW),
  ),
  {
    enabled: isFurnished(rooms.officeTrophy),
    onBeforeExecute: async (actions) => {
      await showWindow(actions, ACTIONS.SHOW_CHAMPIONSHIP_START_WINDOW);
      await actions.run(ACTIONS.OPEN_EVENT_ROOM_OFFICE_TROPHY, { awaitCaller: false });
    },
  },
);

// Battle passes

type Season = 'SPRING' | 'SUMMER' | 'AUTUMN' | 'WINTER' | 'MID_SEASON';

/** Pays what was left, and lets those without the pass see once more what they would have had. */
const passEnd = (season: Season) => {
  const name = EventNames[`${season}_BATTLE_PASS`];
  return task(
    TaskIds[`SHOW_${season}_BATTLE_PASS_END_WINDOW`],
    all(isFreeInRoom(), event(name, { isEnded: true })),
    before(async (actions) => {
      await showWindow(actions, ACTIONS[`SHOW_${season}_BATTLE_PASS_END_WINDOW`]);
      const pass = service('EventGameManager').getEventByName<BattlePassEventGame>(name);
      if (pass && !pass.hasBattlePass() && !pass.checkLastChanceLevelCondition()) {
        await showGift(actions, ACTIONS[`SHOW_${season}_BATTLE_PASS_LAST_CHANCE_WINDOW`]);
      }
      return { stopPropagation: true };
    }),
  );
};

/** The fair is over. Who has taken everything needs no further word. */
const newYearPassEnd = task(
  TaskIds.SHOW_NEW_YEAR_BATTLE_PASS_END_WINDOW,
  all(isFreeInRoom(), event(EventNames.NEW_YEAR_BATTLE_PASS, { isEnded: true })),
  before(async (actions, self) => {
    const pass = service('EventGameManager').getEventByName<BattlePassEventGame>(
      EventNames.NEW_YEAR_BATTLE_PASS,
    );
    if (!pass?.getPossibleRewards().length) return undefined;
    return notice(eventFollowUps.SHOW_NEW_YEAR_PASS_END_WINDOW)(actions, self);
  }),
);

// Makeovers

const announcement = (key: 'MAKEOVER' | 'MAKEOVER_RUDUR', episode: 2 | 3) =>
  task(
    TaskIds[`SHOW_${key}_${episode}_ANNOUNCEMENT_WINDOW`],
    all(isFreeInRoom(), isActive(EventNames[`${key}_${episode}_ANNOUNCEMENT`])),
    before(notice(ACTIONS[`OPEN_${key}_${episode}_ANNOUNCEMENT_SKIP_WINDOW`])),
  );

/** The three evenings side by side, and a thank-you for all of them. */
const series = (
  taskId: TaskId,
  names: readonly EventName[],
  window: ActionId,
  rewards: readonly number[],
  eventRoomId: number,
) =>
  task(
    taskId,
    all(isFreeInRoom(), ...names.map((name) => event(name, { isEnded: true }))),
    before((actions, self) => offerGift(actions, self, window, { eventsNames: names, rewards, eventRoomId })),
  );

const E = EventNames;

/** The last evening ends with a present that is opened before everybody. */
const lastEvening = (
  taskId: TaskId,
  name: EventName,
  window: ActionId,
  dialog: string,
  eventRoomId: number,
  rewardSource: string,
) =>
  task(
    taskId,
    all(isFreeInRoom(), isWon(name)),
    before((actions, self) =>
      offerGift(actions, self, window, {
        dialog,
        reward: rewardOf(name, 'completionReward'),
        eventRoomId,
        rewardSource,
      }),
    ),
  );

const evening = (taskId: TaskId, name: EventName, rewardSource: string, dialog?: string) =>
  task(
    taskId,
    all(isFreeInRoom(), isWon(name)),
    before(podium(name, ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_WIN_WINDOW, rewardSource, dialog)),
  );

// Long orders

type LongOrder = 'LONG_ORDER' | 'RUDUR_LONG_ORDER' | 'EVA_LONG_ORDER';

/** The cat has got its house, and no longer waits in the studio. */
function takeCatAway(): void {
  const storage = service('userStorage');
  const room = storage.getRoomByConfigId(recordOf(E.LONG_ORDER).relatedRoomConfigId!);
  if (!room) return;
  for (const uid of Object.keys(storage.findRoomItems(room.uid, metaItemsEnum.House_Studio_Office_Cat) || {}))
    storage.deleteRoomItem(room.uid, uid);
}

const longOrderDone = (key: LongOrder, lesson: string) =>
  task(
    TaskIds[`SHOW_${key}_COMPLETE_WINDOW`],
    all(
      inScene(SceneName.Merge),
      isActive(E[key]),
      DI.instance(CompleteMergeTutorialCondition, { userStorage, mergeGame: 'main', tutorialId: lesson }),
    ),
    {
      onExecuted: async (actions) => {
        if (key === 'LONG_ORDER') takeCatAway();
        globalEvents.emit(HudEvents.LONG_ORDER_COMPLETE);
        await actions.run(ACTIONS[`SHOW_${key}_COMPLETE_WINDOW`]);
      },
    },
  );

const longOrderThanks = (key: LongOrder, dialog: string, rewardSource: string) => {
  const { rewardPeriodForOldEvent } = recordOf(E[key]);
  const gotIntro = param(E[key], 'isStartingRewardReceived', (value) => value === true);
  return task(
    TaskIds[`SHOW_${key}_END_WINDOW`],
    all(
      isFreeInRoom(),
      isWon(E[key]),
      any(
        ...(rewardPeriodForOldEvent ? [eventSince(E[key], { sinceEndedlt: rewardPeriodForOldEvent })] : []),
        gotIntro,
      ),
    ),
    before((actions, self) =>
      offerGift(actions, self, ACTIONS[`SHOW_${key}_END_WINDOW`], {
        dialog,
        reward: rewardOf(E[key], 'completionExtraReward'),
        rewardSource,
      }),
    ),
  );
};

/** The rules of a dice board, for those who have thrown the dice for the first time. */
const diceRules = (season: '' | 'SPRING_' | 'SUMMER_' | 'AUTUMN_' | 'WINTER_') => {
  const eventName = E[`${season}BOARD_GAME`];
  return task(
    TaskIds[`SHOW_${season}BOARD_GAME_INFO_WINDOW`],
    all(
      inScene(SceneName.BoardGame),
      isActive(eventName),
      DI.instance(CompleteBoardGameTutorialCondition, {
        eventName,
        tutorialId: DefaultBoardGameEventGameConfig.firstTutorial,
        eventGameManager: DI.cfg('EventGameManager'),
      }),
    ),
    {
      onExecuted: async (actions) => {
        await showWindow(actions, ACTIONS.SHOW_BOARD_GAME_INFO_WINDOW);
      },
    },
  );
};

const patrick = recordOf(E.PATRICK_DAY);

/** Tried in this order at each check of a scene. */
export const Tasks = [
  signInReward,
  birthday,
  task(
    TaskIds.SHOW_EARN_RUBIES_WINDOW,
    all(isFreeInRoom(), hasLevel(general.requiredLevelToGetStartBoosters)),
    before(notice(ACTIONS.SHOW_EARN_RUBIES_WINDOW)),
  ),
  introTask(
    TaskIds.SHOW_XMAS_INTRO_REWARD_WINDOW,
    E.XMAS,
    ACTIONS.SHOW_XMAS_EVENT_INTRO_WINDOW,
    'dialog_christmas_intro',
  ),
  rating,
  task(
    TaskIds.SHOW_OFFICE_PARTY_NEW_INTRO_REWARD_WINDOW,
    all(isFreeInRoom(), isActive(E.OFFICE_PARTY_NEW)),
    before(async (actions, self) =>
      offerGift(actions, self, ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_INTRO_WINDOW, {
        dialog: 'dialog_party_intro',
        reward: rewardOf(E.OFFICE_PARTY_NEW, 'introReward'),
      }),
    ),
  ),
  winTask(
    TaskIds.SHOW_OFFICE_PARTY_NEW_COMPLETION_WINDOW,
    E.OFFICE_PARTY_NEW,
    ACTIONS.SHOW_OFFICE_PARTY_NEW_EVENT_FINAL_WIN_WINDOW,
  ),
  failTask(
    TaskIds.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW,
    E.OFFICE_PARTY_NEW,
    eventFollowUps.SHOW_OFFICE_PARTY_NEW_FAIL_WINDOW,
  ),
  introTask(
    TaskIds.SHOW_HALLOWEEN_INTRO_REWARD_WINDOW,
    E.HALLOWEEN,
    ACTIONS.SHOW_HALLOWEEN_EVENT_INTRO_WINDOW,
    'dialog_halloween_intro',
  ),
  winTask(
    TaskIds.SHOW_HALLOWEEN_COMPLETION_WINDOW,
    E.HALLOWEEN,
    ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_WIN_WINDOW,
  ),
  failTask(TaskIds.SHOW_HALLOWEEN_FAIL_WINDOW, E.HALLOWEEN, ACTIONS.SHOW_HALLOWEEN_EVENT_FINAL_FAIL_WINDOW),
  task(
    TaskIds.SHOW_NEW_YEAR_INTRO_REWARD_WINDOW,
    all(isFreeInRoom(), isActive(E.NEW_YEAR)),
    before(async (actions, self) => {
      const answer = await offerGift(actions, self, ACTIONS.SHOW_NEW_YEAR_EVENT_INTRO_WINDOW, {
        dialog: 'dialog_ny_intro',
        reward: rewardOf(E.NEW_YEAR, 'introReward'),
        rewardPrioritized: true,
      });
      if (answer) return answer;
      const storage = service('userStorage');
      storage.setParam('currentRoomConfigId', rooms.christmasCourtyard);
      storage.setParam('lastRoomConfigId', rooms.christmasCourtyard);
      globals.currentRoom = storage.getCurrentRoom();
      const newYear = service('EventGameManager').getEventByName(E.NEW_YEAR);
      if (newYear?.isActive) newYear.isRelatedRoomOpened = true;
      return goTo(actions, SceneName.Merge);
    }),
  ),
  // Nobody wins the fair: it is over for all.
  failTask(
    TaskIds.SHOW_NEW_YEAR_FAIL_WINDOW,
    E.NEW_YEAR,
    eventFollowUps.SHOW_NEW_YEAR_FAIL_WINDOW,
    event(E.NEW_YEAR, { isEnded: true }),
  ),
  compensation,
  chapter('CAPTAIN_JETTY', 'captainJetty'),
  nextChapter,
  chapter('SURFER_WEDDING', 'surferWedding'),
  chapter('RUDUR_GALLERY', 'rudurGallery'),
  chapter('OLD_THEATRE', 'oldTheatre'),
  chapter('MUSIC_BAR', 'musicBar'),
  newRoom,
  trophyRoom,
  introTask(
    TaskIds.SHOW_GARDEN_PARTY_INTRO_REWARD_WINDOW,
    E.GARDEN_PARTY,
    ACTIONS.SHOW_GARDEN_PARTY_EVENT_INTRO_WINDOW,
    'dialog_garden_party_intro',
  ),
  winTask(
    TaskIds.SHOW_GARDEN_PARTY_COMPLETION_WINDOW,
    E.GARDEN_PARTY,
    ACTIONS.SHOW_GARDEN_PARTY_EVENT_FINAL_WIN_WINDOW,
  ),
  failTask(
    TaskIds.SHOW_GARDEN_PARTY_FAIL_WINDOW,
    E.GARDEN_PARTY,
    eventFollowUps.SHOW_GARDEN_PARTY_FAIL_WINDOW,
  ),
  introTask(
    TaskIds.SHOW_ART_GALLERY_INTRO_REWARD_WINDOW,
    E.ART_GALLERY,
    ACTIONS.SHOW_ART_GALLERY_INTRO_WINDOW,
    'dialog_gallery_default_start',
  ),
  introTask(
    TaskIds.SHOW_ART_GALLERY_2025_INTRO_REWARD_WINDOW,
    E.ART_GALLERY_2025,
    ACTIONS.SHOW_ART_GALLERY_2025_INTRO_WINDOW,
    'valentine25_start',
  ),
  introTask(
    TaskIds.SHOW_PHOTO_GALLERY_INTRO_REWARD_WINDOW,
    E.PHOTO_GALLERY,
    ACTIONS.SHOW_PHOTO_GALLERY_INTRO_WINDOW,
    'dialog_photo_default_start',
  ),
  introTask(
    TaskIds.SHOW_EASTER_INTRO_REWARD_WINDOW,
    E.EASTER,
    ACTIONS.SHOW_EASTER_INTRO_WINDOW,
    'dialog_easter_start',
  ),
  winTask(TaskIds.SHOW_EASTER_COMPLETION_WINDOW, E.EASTER, ACTIONS.SHOW_EASTER_WIN_WINDOW),
  passEnd('SPRING'),
  passEnd('SUMMER'),
  passEnd('AUTUMN'),
  passEnd('WINTER'),
  passEnd('MID_SEASON'),
  newYearPassEnd,
  introTask(
    TaskIds.SHOW_MAKEOVER_2_INTRO_REWARD_WINDOW,
    E.MAKEOVER_2,
    ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_2_INTRO_WINDOW,
  ),
  evening(TaskIds.SHOW_MAKEOVER_2_COMPLETION_WINDOW, E.MAKEOVER_2, 'makeover2WinReward'),
  failTask(TaskIds.SHOW_MAKEOVER_2_FAIL_WINDOW, E.MAKEOVER_2, eventFollowUps.SHOW_MAKEOVER_2_FAIL_WINDOW),
  introTask(
    TaskIds.SHOW_MAKEOVER_1_INTRO_REWARD_WINDOW,
    E.MAKEOVER_1,
    ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_1_INTRO_WINDOW,
    'dialog_makeover1_intro',
  ),
  evening(
    TaskIds.SHOW_MAKEOVER_1_COMPLETION_WINDOW,
    E.MAKEOVER_1,
    'makeover1WinReward',
    'dialog_makeover1_shopping',
  ),
  failTask(TaskIds.SHOW_MAKEOVER_1_FAIL_WINDOW, E.MAKEOVER_1, eventFollowUps.SHOW_MAKEOVER_1_FAIL_WINDOW),
  introTask(
    TaskIds.SHOW_MAKEOVER_3_INTRO_REWARD_WINDOW,
    E.MAKEOVER_3,
    ACTIONS.SHOW_MAKEOVER_EVENT_ROOM_3_INTRO_WINDOW,
  ),
  lastEvening(
    TaskIds.SHOW_MAKEOVER_3_COMPLETION_WINDOW,
    E.MAKEOVER_3,
    ACTIONS.SHOW_MAKEOVER_3_WIN_WINDOW,
    'dialog_makeover3_open_gift',
    rooms.makeoverRoom3,
    'makeover3WinReward',
  ),
  announcement('MAKEOVER', 2),
  announcement('MAKEOVER', 3),
  series(
    TaskIds.SHOW_MAKEOVER_COMPLETION_WINDOW,
    [E.MAKEOVER_1, E.MAKEOVER_2, E.MAKEOVER_3],
    ACTIONS.SHOW_MAKEOVER_COMPLETED_WINDOW,
    general.finalMakeoverCrystalReward,
    rooms.makeoverRoom3,
  ),
  winTask(TaskIds.SHOW_XMAS_COMPLETION_WINDOW, E.XMAS, ACTIONS.SHOW_XMAS_EVENT_FINAL_WIN_WINDOW),
  failTask(TaskIds.SHOW_XMAS_FAIL_WINDOW, E.XMAS, ACTIONS.SHOW_XMAS_EVENT_FINAL_FAIL_WINDOW),
  longOrderDone('LONG_ORDER', 'longOrderHouseTutorial'),
  longOrderThanks('LONG_ORDER', 'dialog_cat_order_finish', 'longOrderFinalReward'),
  longOrderDone('RUDUR_LONG_ORDER', 'rudurLongOrderCakeTutorial'),
  longOrderThanks('RUDUR_LONG_ORDER', 'dialog_rudur_order_finish', 'rudurLongOrderFinalReward'),
  longOrderDone('EVA_LONG_ORDER', 'evaLongOrderToyTutorial'),
  longOrderThanks('EVA_LONG_ORDER', 'dialog_eve_order_finish', 'evaLongOrderFinalReward'),
  ...(['', 'SPRING_', 'SUMMER_', 'AUTUMN_', 'WINTER_'] as const).map(diceRules),
  task(
    TaskIds.SHOW_HARD_CURRENCY_OFFER,
    all(isFreeInRoom(), any(isActive(E.HARD_CURRNECY_20_EXTRA), isActive(E.HARD_CURRNECY_50_EXTRA))),
    {
      resetCondition: DI.instance(ExecutedYesterdayOrBeforeTaskGameCondition),
      onExecuted: async (actions) => {
        await showWindow(actions, ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_RUBY);
      },
    },
  ),
  introTask(
    TaskIds.SHOW_MAKEOVER_RUDUR_2_INTRO_REWARD_WINDOW,
    E.MAKEOVER_RUDUR_2,
    ACTIONS.SHOW_MAKEOVER_RUDUR_2_INTRO_WINDOW,
  ),
  evening(TaskIds.SHOW_MAKEOVER_RUDUR_2_COMPLETION_WINDOW, E.MAKEOVER_RUDUR_2, 'makeoverRudur2WinReward'),
  failTask(
    TaskIds.SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW,
    E.MAKEOVER_RUDUR_2,
    ACTIONS.SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW,
  ),
  introTask(
    TaskIds.SHOW_MAKEOVER_RUDUR_1_INTRO_REWARD_WINDOW,
    E.MAKEOVER_RUDUR_1,
    ACTIONS.SHOW_MAKEOVER_RUDUR_1_INTRO_WINDOW,
  ),
  evening(
    TaskIds.SHOW_MAKEOVER_RUDUR_1_COMPLETION_WINDOW,
    E.MAKEOVER_RUDUR_1,
    'makeoverRudur1WinReward',
    'dialog_makeover_rudur1_shopping',
  ),
  failTask(
    TaskIds.SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW,
    E.MAKEOVER_RUDUR_1,
    ACTIONS.SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW,
  ),
  introTask(
    TaskIds.SHOW_MAKEOVER_RUDUR_3_INTRO_REWARD_WINDOW,
    E.MAKEOVER_RUDUR_3,
    ACTIONS.SHOW_MAKEOVER_RUDUR_3_INTRO_WINDOW,
  ),
  lastEvening(
    TaskIds.SHOW_MAKEOVER_RUDUR_3_COMPLETION_WINDOW,
    E.MAKEOVER_RUDUR_3,
    ACTIONS.SHOW_MAKEOVER_RUDUR_3_WIN_WINDOW,
    'dialog_makeover_rudur3_cake',
    rooms.makeoverRudurRoom3,
    'makeoverRudur3WinReward',
  ),
  announcement('MAKEOVER_RUDUR', 2),
  announcement('MAKEOVER_RUDUR', 3),
  series(
    TaskIds.SHOW_MAKEOVER_RUDUR_COMPLETION_WINDOW,
    [E.MAKEOVER_RUDUR_1, E.MAKEOVER_RUDUR_2, E.MAKEOVER_RUDUR_3],
    ACTIONS.SHOW_MAKEOVER_RUDUR_COMPLETED_WINDOW,
    general.finalMakeoverRudurCrystalReward,
    rooms.makeoverRudurRoom3,
  ),
  // It plays nothing: that it was played lets the offers begin again.
  task(
    TaskIds.RESTART_PATRICK_DAY_EVENT,
    all(
      inScene(SceneName.Main),
      now({ gte: () => new Date(patrick.availableAfter!), lt: () => new Date(patrick.availableBefore!) }),
      isLost(E.PATRICK_DAY),
      isQuiet(),
      eventSince(E.PATRICK_DAY, { sinceEndedgt: patrick.restartAfter }),
    ),
  ),
  ...CollectionGameTaskConfig,
];
