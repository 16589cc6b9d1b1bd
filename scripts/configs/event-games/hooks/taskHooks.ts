import type { ActionId } from '@quorvane/playrig';
import { director, globalEvents, globals, reportError } from '@quorvane/stage';
import { MakeoverEvents } from '#scripts/legacy/components/room-scene/rooms/MakeoverEvents';
import type { RewardTexts } from '#scripts/meta/actions/windows/events/rewardTexts';
import type { HookAnswer } from '#scripts/meta/modules/events/HookResult';
import type { TaskGame, TaskHook } from '#scripts/meta/modules/tasks/TaskGame';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { RewardRecord } from '../../general/rewardRecord';
import type { EventGameRecord } from '../recipes/record';
import { type Actions, redirect, showGift, showWindow, talk } from './hookKit';

/** Marks the scene as played at the moment its gift is paid, so that one save holds both. */
const markPlayed = (task: TaskGame) => (): void => {
  task.isExecuted = true;
  task.executedAt = new Date();
  task.syncData();
};

export interface GiftWindow {
  /** The dialog before the window opens. */
  dialog?: string;
  reward?: readonly RewardRecord[];
  /** For statistics. */
  rewardSource?: string;
  textsConfig?: RewardTexts;
  [option: string]: unknown;
}

/** Offers a gift. Returns nothing if the player takes it; otherwise it is offered again. */
export async function offerGift(
  actions: Actions,
  task: TaskGame,
  window: ActionId,
  { dialog, ...options }: GiftWindow = {},
): Promise<HookAnswer> {
  if (dialog) await talk(actions, dialog);
  // `markPlayed` saves the gift as well.
  const isTaken = await showGift(actions, window, { ...options, save: false, onPaid: markPlayed(task) });
  return isTaken ? undefined : { preventTaskExecute: true };
}

/** Ends the check and changes the scene. The next check runs there. */
export function goTo(actions: Actions, sceneName: SceneName): HookAnswer {
  // Not awaited, so that the scripted scene counts as played before the game changes to the other scene.
  actions.run(SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE, { sceneName }).catch(reportError);
  return { stopPropagation: true };
}

/** Opens an event with a few words and a first present, then takes the player to the board. */
export const intro =
  ({ introReward = [] }: EventGameRecord, window: ActionId, dialog?: string): TaskHook =>
  async (actions, task) =>
    (await offerGift(actions, task, window, { dialog, reward: introReward })) ??
    goTo(actions, SceneName.Merge);

/** Offers an event's prize, or says that the event was lost. Both happen in the room. */
export const ending =
  (window: ActionId, options: GiftWindow = {}): TaskHook =>
  async (actions, task) =>
    director.scene?.name === SceneName.Merge
      ? redirect(actions, SceneName.Main, 'preventTaskExecute')
      : offerGift(actions, task, window, options);

/** Shows a window that gives nothing. If it is refused, the next check tries again. */
export const notice =
  (window: ActionId): TaskHook =>
  async (actions) =>
    (await showWindow(actions, window)) ? undefined : { preventTaskExecute: true };

/** Presents the dressed character in the event's own room. */
export const podium =
  (record: EventGameRecord, window: ActionId, { dialog, ...options }: GiftWindow): TaskHook =>
  async (actions, task) => {
    const { relatedRoomConfigId: eventRoomId, openEventRoomAction, completionReward = [] } = record;
    if (globals.currentRoom?.configId !== eventRoomId) {
      // If this waited for the room, the room's first check would skip this task and play later ones.
      if (openEventRoomAction) await actions.run(openEventRoomAction, { awaitCaller: false });
      return { preventTaskExecute: true, stopPropagation: true };
    }
    if (dialog) await talk(actions, dialog);
    globalEvents.emit(MakeoverEvents.START_PODIUM);
    return offerGift(actions, task, window, { ...options, reward: completionReward, eventRoomId });
  };
