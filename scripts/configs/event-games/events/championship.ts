import { DI } from '@quorvane/corebits';
import { globalEvents, reportError, SystemEvent, system } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import type { ResourceChange } from '#scripts/legacy/components/saved-data/ResourceChange';
import { packs, staying } from '#scripts/meta/actions/shop/packWindows';
import { openRoom } from '#scripts/meta/actions/windows/events/eventRows';
import { AllRoomsCompletedCondition } from '#scripts/meta/conditions/roomsOfStory';
import { RoomTasksFullRewardReceivedCondition } from '#scripts/meta/conditions/roomTasks';
import { ChampionshipStatus } from '#scripts/meta/modules/championship/ChampionshipModule';
import {
  ChampionshipEnabledCondition,
  ChampionshipStatusCondition,
} from '#scripts/meta/modules/championship/conditions/ChampionshipConditions';
import type { EventGame, EventHook } from '#scripts/meta/modules/events/EventGame';
import { ChampionshipEventGame } from '#scripts/meta/modules/events/event-games/championship/ChampionshipEventGame';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { config } from '../../config';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import type { MergeItemName } from '../../merge/mergeItemsEnum';
import { isFurnished } from '../../meta/furnishedRooms';
import { rooms } from '../../meta/rooms';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import {
  all,
  any,
  event,
  inCourtyard,
  inScene,
  isFreeInRoom,
  not,
  param,
  played,
  windowIsOpen,
} from '../conditions';
import { EventNames } from '../EventNames';
import { type Actions, leaveBoard, showWindow } from '../hooks/hookKit';
import { type EventPage, gameOf } from '../recipes/event';
import { crystals, type EventGameRecord, energy, gifts, roomsWithoutOffers } from '../recipes/record';
import { task } from '../recipes/scene';

export interface PlaceReward {
  /** One place, or the first and last place of a range. */
  place: number | readonly [first: number, last: number];
  reward: readonly RewardRecord[];
}

interface ChampionshipFields {
  /** What the player competes with. */
  scoreResourceType: number;
  /** Given for the first three places. They fill the display case in the trophy room. */
  trophyResourceType: number;
  rewards: readonly PlaceReward[];
  /** How often the game checks whether the championship is over, in milliseconds. */
  finishCheckUpdateInterval: number;
  /**
   * What a bubble leaves when it bursts. The boards use a copy of this value in `ConfiguratorsDIConfig.ts`:
   * change both.
   */
  entityOnExpiredBubble: MergeItemName;
}

export type ChampionshipConfig = BaseEventGameConfig & ChampionshipFields;

const trophies = (amount: number): RewardRecord => pay('trophy', amount);

const record: EventGameRecord & ChampionshipFields = {
  scoreResourceType: resourcesEnum.cup,
  trophyResourceType: resourcesEnum.trophy,
  relatedRoomConfigId: rooms.officeTrophy,
  openEventRoomAction: eventFollowUps.ENTER_CHAMPIONSHIP,
  showEventOfferWindowAction: ACTIONS.SHOW_CHAMPIONSHIP_OFFER,
  eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
  disableEventOfferAutoShow: true,
  finishCheckUpdateInterval: 10_000,
  entityOnExpiredBubble: 'cup-1',
  rewards: [
    { place: 1, reward: gifts(trophies(3), crystals(150), 'magic-chest-2') },
    { place: 2, reward: gifts(trophies(2), crystals(100), 'chest-2') },
    { place: 3, reward: gifts(trophies(1), crystals(70), 'chest-1') },
    { place: [4, 10], reward: gifts(crystals(30), 'choice-chest-1') },
    { place: [11, 25], reward: gifts(crystals(10), 'energy-bar-2') },
    { place: [26, 50], reward: [energy(100)] },
  ],
};

const { CHAMPIONSHIP } = EventNames;
const { PARAM_FINISH_WINDOW_SHOWED, PARAM_FINISH_CONFIRMED, PARAM_DUE_REWARD } = ChampionshipEventGame;

const userStorage = DI.cfg('userStorage');
const isEnabled = () => DI.instance(ChampionshipEnabledCondition, DI.self());
const areRoomsDone = () =>
  DI.instance(AllRoomsCompletedCondition, {
    config: DI.raw(config),
    metaHelper: DI.cfg('metaHelper'),
    userStorage,
  });
/** The music bar ends the last chapter of the story, whose reward comes before the championship. */
const isLastChapterPaid = () => played(TaskIds.SHOW_MUSIC_BAR_CHAPTER_COMPLETE_WINDOW);
const is = (status: ChampionshipStatus) => DI.instance(ChampionshipStatusCondition, DI.self(), status);
const isSet = (name: string) => param(CHAMPIONSHIP, name, (value) => value === true);

const asChampionship = (game: EventGame) => game as unknown as ChampionshipEventGame;

/**
 * Resets the score between two championships: at the end of one, and at the start of the next, as cups that
 * were left on the board can be collected in between.
 */
const resetScore = ({ config: { scoreResourceType } }: ChampionshipEventGame): void =>
  service('userStorage').setResource(scoreResourceType, 0);

/** True if the service has confirmed the last end and no longer knows its prize. */
const isForgotten = (game: ChampionshipEventGame): boolean =>
  [ChampionshipStatus.Pending, ChampionshipStatus.Started].some((status) =>
    game.checkChampionshipStatus(status),
  );

/** The room's buttons are visible and stay that way. */
const prizeOptions = { rewardSource: 'championshipReward', hideInterface: false };

/** Pays a prize that the service has confirmed, but that wasn't paid before the game was closed. */
async function payDueReward(actions: Actions, game: ChampionshipEventGame): Promise<void> {
  const reward = game.getDueReward();
  if (!reward || !isForgotten(game)) return;
  await actions.run(ACTIONS.GIVE_REWARD, { ...prizeOptions, reward, onPaid: () => game.markRewardPaid() });
}

/**
 * Pays a prize that is still due when the run ends. If the service doesn't answer, the prize stays due and
 * the next run pays it.
 */
async function payBeforeEnd(actions: Actions, game: ChampionshipEventGame): Promise<void> {
  await payDueReward(actions, game);
  const reward = game.getDueReward();
  if (!reward) return;
  try {
    // Without this request, the service would offer the same prize again.
    await actions.run(ACTIONS.FINISH_CHAMPIONSHIP_WITH_REWARD, { ...prizeOptions, reward });
  } catch (error) {
    console.warn("Cannot pay the championship's prize yet:", error);
  }
}

/**
 * Asks whether the next championship has begun. If nobody asked now, it would begin only once the player is on
 * the board, and take him away.
 */
async function askForNext(game: ChampionshipEventGame): Promise<void> {
  // The answer to a running request may still tell of the one that has ended.
  await game.untilFetched();
  await game.syncChampionship(true);
}

/**
 * Keeps the scenes checking while the championship runs, as its end comes from outside, and reports points
 * that the service has missed.
 */
const watch: EventHook = async (actions, eventGame) => {
  const game = asChampionship(eventGame);
  const { scoreResourceType, finishCheckUpdateInterval } = game.config;
  const check = (): void => {
    actions.run(ACTIONS.UPDATE_SCENE_MANAGER).catch(reportError);
  };
  const report = (isLeaving: boolean): void => {
    game.reportLastPoints(isLeaving).catch(reportError);
  };
  globalEvents.on(GameEvents.RESOURCE, ({ resourceId }: Pick<ResourceChange, 'resourceId'>) => {
    if (!game.isActive || resourceId !== scoreResourceType) return;
    void game.emit(ChampionshipEventGame.EVENT_INFO_UPDATED);
    check();
  });
  game.on(ChampionshipEventGame.EVENT_DATA_UPDATED, () => {
    game.updateEventEndDate();
    check();
    // The service has confirmed the end, but too late for the check that waited for it.
    if (game.isFinishPutOff() && game.checkChampionshipStatus(ChampionshipStatus.Loading))
      void askForNext(game);
  });
  setInterval(() => {
    if (game.needFinishCheck()) check();
    report(false);
  }, finishCheckUpdateInterval);
  system.events.on(SystemEvent.HIDE, () => report(true));
  await game.initChampionship();
};

export const championship = {
  name: CHAMPIONSHIP,
  record,
  game: gameOf(
    ChampionshipEventGame,
    { name: CHAMPIONSHIP, record },
    {
      blocksNewRoomsWhileActive: true,
      mergeGameKey: 'main',
      mergeGameTasksKey: 'championship',
      availableCondition: any(
        all(isEnabled(), areRoomsDone(), isLastChapterPaid()),
        event(CHAMPIONSHIP, { isActive: true }),
      ),
      startCondition: all(
        DI.instance(RoomTasksFullRewardReceivedCondition, { userStorage, roomConfigId: rooms.officeTrophy }),
        any(is(ChampionshipStatus.Started), is(ChampionshipStatus.AwaitingFinishConfirmation)),
      ),
      endCondition: any(
        not(isEnabled()),
        isSet(PARAM_FINISH_CONFIRMED),
        is(ChampionshipStatus.Pending),
        // The service has confirmed the end, but its answer was lost, and the next championship is running.
        all(isSet(PARAM_FINISH_WINDOW_SHOWED), is(ChampionshipStatus.Started)),
      ),
      onInitialized: watch,
      onUpdate: async (actions, eventGame) => {
        const game = asChampionship(eventGame);
        await payDueReward(actions, game);
        if (!game.canUpdate()) return;
        await actions.run(ACTIONS.RESOLVE_CHAMPIONSHIP_START_WINDOWS);
        if (game.isFinishPutOff()) return;
        try {
          await actions.run(ACTIONS.CHECK_CHAMPIONSHIP_FINISH);
        } catch (error) {
          // The room is blocked while a check waits for the service, and the next check would wait again.
          game.putOffFinish();
          throw error;
        }
      },
      onBeforeStart: async (actions, eventGame) => {
        // An open board would go on with the orders of the last championship.
        const answer = await leaveBoard(actions, 'preventEventStart');
        if (answer) return answer;
        const game = asChampionship(eventGame);
        // Paid later, the prize would end the run that begins now.
        await payDueReward(actions, game);
        await actions.run(ACTIONS.RESET_TASKS_COLLECTION, { collection: 'championship', game: 'main' });
        // A prize that couldn't be paid stays due.
        game.resetParams(true, [PARAM_DUE_REWARD]);
        resetScore(game);
        return undefined;
      },
      onBeforeEnd: async (actions, eventGame) => {
        const game = asChampionship(eventGame);
        await payBeforeEnd(actions, game);
        resetScore(game);
      },
      // Doesn't wait for the answer: it triggers another check.
      onEnded: async (_actions, eventGame) => void askForNext(asChampionship(eventGame)),
    },
    {
      championshipModule: DI.cfg('ChampionshipModule'),
      canUpdateCondition: all(not(windowIsOpen()), not(inCourtyard()), not(inScene(SceneName.BoardGame))),
    },
  ),
  tasks: {
    // Once all rooms are done, takes the player to the trophy room, where the championship is held.
    start: task(
      TaskIds.GO_TO_TROPHY_ROOM,
      all(isFreeInRoom(), isEnabled(), areRoomsDone(), isLastChapterPaid()),
      {
        enabled: isFurnished(rooms.officeTrophy),
        onBeforeExecute: async (actions) => {
          await showWindow(actions, ACTIONS.SHOW_CHAMPIONSHIP_START_WINDOW);
          // Doesn't wait for the room: the check that runs this belongs to the scene that the player leaves.
          await actions.run(ACTIONS.OPEN_EVENT_ROOM_OFFICE_TROPHY, { awaitCaller: false });
        },
      },
    ),
  },
  actions: {
    [ACTIONS.OPEN_EVENT_ROOM_OFFICE_TROPHY]: openRoom('officeTrophy'),
    [ACTIONS.SHOW_CHAMPIONSHIP_OFFER]: packs(
      WINDOWS.CHAMPIONSHIP_OFFER,
      'eventPacksChampionship',
      CHAMPIONSHIP,
      staying,
    ),
  },
} satisfies EventPage;
