import type { EventKey } from '@quorvane/corebits';
import { type ActionId, type ActionManager, WindowComponent } from '@quorvane/playrig';
import { director, globals, reportError } from '@quorvane/stage';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { pause, untilPaid, untilSceneIsFree, untilWindow, withInputEnabled } from '#scripts/common/waits';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { OpenEventRoom } from '#scripts/meta/actions/rooms/OpenEventRoom';
import type { EventGame, EventHook } from '#scripts/meta/modules/events/EventGame';
import type { HookAnswer, HookResult } from '#scripts/meta/modules/events/HookResult';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ACTIONS } from '../../constants/ActionConstants';
import type { TaskId } from '../../constants/TaskIds';
import type { EventName } from '../EventNames';

export type Actions = Pick<ActionManager, 'run'>;
export type Prevention = Exclude<keyof HookResult, 'stopPropagation'>;

const notNow = (prevention: Prevention): HookResult => ({ [prevention]: true, stopPropagation: true });

/** Takes the player to another scene, where the next check tries again. */
export async function redirect(
  actions: Actions,
  sceneName: SceneName,
  prevention: Prevention,
): Promise<HookResult> {
  // On the way to a room, a second change would follow the first, and take the player out of what he finds there.
  if (!OpenEventRoom.isUnderWay)
    await actions.run(SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE, { sceneName });
  return notNow(prevention);
}

/**
 * If the player is on the merge board, goes to the room and puts the change off until the next check there:
 * the board mustn't change while it is in view. Events with `mayBegin` start in a room anyway; for them this
 * is only a safeguard.
 */
export const leaveBoard = async (actions: Actions, prevention: Prevention): Promise<HookAnswer> =>
  director.scene?.name === SceneName.Merge ? redirect(actions, SceneName.Main, prevention) : undefined;

/** As `leaveBoard`, for a player who is in the event's own room. */
export async function leaveEventRoom(
  actions: Actions,
  { config }: EventGame,
  prevention: Prevention,
): Promise<HookAnswer> {
  const eventRoomId = config.relatedRoomConfigId;
  if (eventRoomId === undefined || globals.currentRoom?.configId !== eventRoomId) return undefined;
  await actions.run(ACTIONS.BACK_TO_LAST_ROOM, { eventRoomId });
  return notNow(prevention);
}

/**
 * Completes when the window is gone, along with any other one that the player opened from it. Returns false
 * if it was refused and nobody has seen it. `until` is the event of the window that counts as its end.
 */
export async function showWindow(
  actions: Actions,
  window: ActionId,
  options: object = {},
  until: EventKey = WindowComponent.EVENT_DESTROY,
): Promise<boolean> {
  let isSeen = false;
  const see = {
    event: WindowComponent.EVENT_SHOW,
    once: true,
    callback: () => {
      isSeen = true;
    },
  };
  await withInputEnabled(() =>
    untilWindow(until, ({ callbacks }) =>
      actions.run(window, {
        ...options,
        ...opensDuring.checks,
        callbacks: [see, ...callbacks],
      }),
    ),
  );
  await untilSceneIsFree();
  return isSeen;
}

/**
 * Shows an event's last window, which pays what the player has earned but not taken. Returns false if it was
 * refused and everything is still due.
 */
export async function payUnclaimedRewards(actions: Actions, window: ActionId): Promise<boolean> {
  const isPaid = await showWindow(actions, window);
  await withInputEnabled(() => actions.run(ACTIONS.WAIT_CLOSE_WINDOWS));
  return isPaid;
}

/** Returns false if nothing was shown, or if the player closed the window without taking what it offers. */
export async function showGift(
  actions: Actions,
  window: ActionId,
  { onPaid, ...options }: { onPaid?: () => void; [option: string]: unknown } = {},
): Promise<boolean> {
  let isTaken = false;
  await withInputEnabled(() =>
    untilPaid(
      (callbackOptions) =>
        actions.run(window, {
          ...options,
          ...opensDuring.checks,
          ...callbackOptions,
          // The name of `cb` in the window of the game's birthday.
          callback: callbackOptions.cb,
        }),
      onPaid,
      () => {
        isTaken = true;
      },
    ),
  );
  await untilSceneIsFree();
  return isTaken;
}

export const talk = (actions: Actions, dialogName: string): Promise<unknown> =>
  actions.run(ACTIONS.EXECUTE_DIALOG, { dialogName });

/** Resets the room as if nobody had ever been there. */
function resetRoom(roomId: number): void {
  const userStorage = service('userStorage');
  userStorage.deleteRoomByConfigId(roomId);
  userStorage.addRoom(roomId);
}

/** Lets an event's lessons on the main board be given again in its next run. */
export function resetLessons(lessons: readonly string[]): void {
  const { completedTutorials } = service('userStorage').getMergeData('main');
  for (const lesson of lessons) {
    const index = completedTutorials.indexOf(lesson);
    if (index >= 0) completedTutorials.splice(index, 1);
  }
}

/** Sets the event's level, and its points to 0. `resetParams`, which each caller runs later, saves them. */
export function setProgress({ config }: Pick<EventGame, 'config'>, level: number): void {
  const userStorage = service('userStorage');
  const { levelResourceType, pointsResourceType } = config;
  if (levelResourceType !== undefined) userStorage.setResource(levelResourceType, level, false);
  if (pointsResourceType !== undefined) userStorage.setResource(pointsResourceType, 0, false);
}

/** Clears the records and makes the events reload them: otherwise they would write their old data back. */
export function resetEventData(eventNames: readonly EventName[]): void {
  for (const eventName of eventNames) {
    service('userStorage').setEventGameData(eventName, {});
    service('EventGameManager').getEventByName(eventName)?.loadData();
  }
}

/**
 * Lets scenes of the last run play again. Nothing is saved until the new run has begun, which takes no time: a
 * game closed in between would pay for the last run again, or go on without a part of the new one.
 */
export async function resetTasks(actions: Actions, tasks: readonly TaskId[]): Promise<void> {
  service('userStorage')
    .inOneSave(() => pause(0))
    .catch(reportError);
  for (const taskId of tasks) await actions.run(ACTIONS.RESET_GAME_TASK, { taskId });
}

/**
 * Removes what an event has left on the boards. A board that is being played would write it back, so this
 * happens once it closes.
 */
export const tidyBoards = async (actions: Actions, { eventName }: EventGame): Promise<void> => {
  const tidy = () => actions.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName });
  const { scene } = director;
  if (scene?.name === SceneName.Merge) scene.whenDestroyed(() => void tidy().catch(reportError));
  else await tidy();
};

/** Tidies up after a game that was closed on a board where the ended event still had its items. */
export const tidyLeftovers: EventHook = async (actions, event) => {
  const isLeft = ({ id }: SavedMergeItem): boolean => {
    const definition = service('mergeHelper').getMergeItemConfig(id);
    return definition?.event === event.eventName && Boolean(definition.removeOnEndEvent);
  };
  const boards = event.isEnded ? Object.values(service('userStorage').getMergeGames()) : [];
  if (boards.some(({ items = {} }) => Object.values(items).some(isLeft))) await tidyBoards(actions, event);
};

/** What has to be reset before a new run of an event. */
export interface Run {
  /** The level at which the run starts. */
  level?: number;
  lessons?: readonly string[];
  tasks?: readonly TaskId[];
}

/** Resets an event, so that nothing is left of the last run. */
export async function resetEvent(
  actions: Actions,
  event: EventGame,
  { level = 1, lessons = [], tasks = [] }: Run = {},
): Promise<void> {
  const { relatedRoomConfigId } = event.config;
  // The game may have been closed on the board on which the last run has ended.
  await tidyBoards(actions, event);
  if (relatedRoomConfigId !== undefined) resetRoom(relatedRoomConfigId);
  setProgress(event, level);
  resetLessons(lessons);
  event.resetParams();
  await resetTasks(actions, tasks);
}
