import { ActionManager } from '@quorvane/playrig';
import type { SavedCell } from '@quorvane/tesselix/engine';
import AppDI from '#scripts/AppDI';
import { runAction } from '#scripts/common/runAction';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { cleansWholeRoom } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import { defaultMergeGame } from '#scripts/legacy/components/saved-data/mergeGameDefaults';
import type { RoomItemState, RoomState, SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { MainTutorialsConfig } from '#scripts/merge-game/configs/main/MainTutorialsConfig';
import { boardFromRows } from '#scripts/merge-game/configs/startBoard';
import { toSavedItem } from '#scripts/merge-game/save/boardRecord';
import { STARTER_PACK_SHOWN } from '#scripts/meta/actions/offers/TryShowStarterOfferAction';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import type { SceneName } from '#scripts/scene-manager/SceneName';
import { BaseUserAdapter } from '#scripts/user/BaseUserAdapter';
import type { UserManager } from '#scripts/user/UserManager';

const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;

/** A step that comes after the last one of every story. */
const STORY_END = 1_000_000;

/** Items in the upper left corner of the player's board. All other cells are free. */
const { cells: things = [] } = boardFromRows('box', [
  'design-box-4  design-tool-1 design-tool-1',
  'design-tool-2 design-food-1 design-food-2',
]);
const items = things.flatMap(({ row, col, entity }) => {
  const thing = { ...entity, id: `${row}-${col}`, components: {} };
  return toSavedItem({ row, col, entity: thing } as SavedCell) ?? [];
});

/** Not marked as completed, as the game would then take the long orders for finished. */
const LONG_ORDER_TUTORIALS = [
  'longOrderHouseTutorial',
  'rudurLongOrderCakeTutorial',
  'evaLongOrderToyTutorial',
];

export interface PlayerOptions {
  money: number;
  /** The step at which the story continues. */
  step?: number;
  /** How many of the room's first tasks are done and paid. */
  done?: number;
  /** One of these tasks that is still to be done. */
  left?: number;
  /** The player never reaches the next level, nor the events that begin there. */
  staysAtLevel?: boolean;
}

/** More experience than anybody gains. */
const NEVER = 1_000_000_000;

/** Returns the furniture that this task has brought into the room, in its first look. */
function furnitureOf(configId: number, task: number): RoomItemState[] {
  const { tasks, itemsConfig = {} } = config.meta.roomsConfig[configId]!;
  const groups = tasks[task]?.itemsGroups ?? [];
  const bought = Object.entries(itemsConfig).find(
    ([id, { group }]) => groups.includes(group ?? 0) && String(config.meta.items[Number(id)]).endsWith('_1'),
  );
  return bought
    ? [{ uid: `task-${task}`, roomUid: 'ready', configId: Number(bought[0]), applied: true }]
    : [];
}

function doneTasks(configId: number, count: number, left?: number): Partial<RoomState> {
  const tasks = Array.from({ length: count }, (_, i) => i + 1);
  const done = tasks.filter((task) => task !== left);
  const furniture = done.flatMap((task) => furnitureOf(configId, task));
  const { tasks: all } = config.meta.roomsConfig[configId]!;
  const isClean = done.some((task) => cleansWholeRoom(all[task]));
  return {
    firstCleanComplete: isClean,
    oldFurnitureRemoved: isClean || done.some((task) => all[task]?.actionId === 'furnitureRoomCleaning'),
    // A player who has just done half of the tasks still gets the prize.
    tasksHalfAwardReceived: done.length - 1 >= Object.keys(all).length / 2,
    tasks: Object.fromEntries(
      tasks.map((task) => [task, { completed: task !== left, rewarded: task !== left }]),
    ),
    items: Object.fromEntries(furniture.map((item) => [item.uid, item])),
  };
}

/** Returns a room in which everything is done, so that the player can't earn anything there. */
export function finishedRoom(configId: number): RoomState {
  const tasks = Object.keys(config.meta.roomsConfig[configId]!.tasks);
  return {
    uid: `room${configId}`,
    configId,
    opened: true,
    lockRemoved: true,
    firstCleanComplete: true,
    oldFurnitureRemoved: true,
    tasks: Object.fromEntries(tasks.map((task) => [task, { completed: true, rewarded: true }])),
    tasksHalfAwardReceived: true,
    tasksAwardReceived: true,
    tasksComplete: true,
    completed: true,
    openNewRoomTaskCompleted: true,
    roomTutorialStep: STORY_END,
  };
}

const FIRST_ROOMS: readonly number[] = [rooms.officeFrontYard, rooms.officeStudio];

/** Later rooms come with a finished studio. Without it, merges would give no extra items. */
const roomsBehind = (configId: number): SavedData['rooms'] =>
  FIRST_ROOMS.includes(configId) ? {} : { studio: { ...finishedRoom(rooms.officeStudio), uid: 'studio' } };

/** Returns a player who has had the lessons on the board and, without a `step`, heard the room's story. */
export const readyPlayer = (
  configId: number,
  { money, step = STORY_END, done = 0, left, staysAtLevel }: PlayerOptions,
): SavedData => ({
  id: 'ready',
  params: {
    tutorialStep: step,
    currentRoomConfigId: configId,
    ...(staysAtLevel && { needExperiencePointsForNextLevel: NEVER }),
  },
  resources: {
    [resourcesEnum.money]: money,
    [resourcesEnum.crystal]: 500,
    [resourcesEnum.energy]: 100,
    [resourcesEnum.experienceLevel]: 1,
  },
  rooms: {
    ...roomsBehind(configId),
    ready: {
      uid: 'ready',
      configId,
      opened: true,
      lockRemoved: true,
      roomTutorialStep: step,
      ...(done > 0 && doneTasks(configId, done, left)),
    },
  },
  mergeGames: {
    main: {
      ...defaultMergeGame,
      inited: true,
      items: Object.fromEntries(items.map((item) => [item.uid, item])),
      tutorial: { isComplete: true },
      completedTutorials: Object.keys(MainTutorialsConfig).filter(
        (lesson) => !LONG_ORDER_TUTORIALS.includes(lesson),
      ),
    },
  },
});

/** Keeps the player as long as the browser's tab is open. */
class TabRecord extends BaseUserAdapter {
  /** Milliseconds, as for everybody else. */
  readonly savingDelay = 1500;

  constructor(
    private readonly key: string,
    private readonly startData: SavedData,
  ) {
    super();
  }

  /** Signs in with the backend, so that it knows this device's player and sells to him as to anybody else. */
  async load() {
    const { userData, backendAvail } = await AppDI.create<UserManager>('UserManager').sync();
    const stored = sessionStorage.getItem(this.key);
    const data: SavedData = { ...(stored ? JSON.parse(stored) : this.startData), id: userData.id };
    return { isNew: false, isNewUserData: false, backendAvail, data };
  }

  async save(data: SavedData) {
    sessionStorage.setItem(this.key, JSON.stringify(data));
    return { conflict: false, data };
  }

  /** Nothing to wait for, as the record isn't stored anywhere else. */
  async delivered() {}
}

/**
 * Lets this tab play as a ready player, and go on with the same one whenever it opens the same address again.
 * It must be called before the game starts.
 */
export function beReady(room: string, options: PlayerOptions): void {
  if (!Object.hasOwn(rooms, room)) throw new Error(`Unknown room "${room}"`);
  const player = readyPlayer(rooms[room as keyof typeof rooms], options);
  AppDI.setSingleton('UserAdapter', new TabRecord(location.search, player));
  // This offer would cover the room whenever the page is loaded again.
  if (options.staysAtLevel)
    AppDI.create<UserSessionStorage>('UserSessionStorage').setParam(STARTER_PACK_SHOWN, true);
}

/** Opens the scene as soon as the first room is there. */
export function goTo(sceneName: SceneName): void {
  const { events } = AppDI.create<ActionManager>('ActionManager');
  const onAction = (action: string): void => {
    if (action !== SCENE_MANAGER_CHANGE_SCENE) return;
    events.remove(ActionManager.EVENT_AFTER_ACTION, onAction);
    void runAction(SCENE_MANAGER_CHANGE_SCENE, { sceneName });
  };
  events.on(ActionManager.EVENT_AFTER_ACTION, onAction);
}
