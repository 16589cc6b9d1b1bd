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

/** The scene has played the moment its gift is paid: one save holds both. */
const markPlayed = (task: TaskGame) => (): void => {
  task.isExecuted = true;
  task.executedAt = new Date();
  task.syncData();
};

export interface GiftWindow {
  /** What they say before it opens. */
  dialog?: string;
  reward?: readonly RewardRecord[];
  rewardSource?: string;
  textsConfig?: RewardTexts;
  [option: string]: unknown;
}

/** What the player has not taken is offered again. */
export async function offerGift(
  actions: Actions,
  task: TaskGame,
  window: ActionId,
  { dialog, ...options }: GiftWindow = {},
): Promise<HookAnswer> {
  if (dialog) await talk(actions, dialog);
  const isTaken = await showGift(actions, window, { ...options, save: false, onPaid: markPlayed(task) });
  return isTaken ? undefined : { preventTaskExecute: true };
}

/** The check ends; the next one runs where the player arrives. */
export function goTo(actions: Actions, sceneName: SceneName): HookAnswer {
  actions.run(SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE, { sceneName }).catch(reportError);
  return { stopPropagation: true };
}

/** An event opens with a few words and a first present, and the player is off to the board. */
export const intro =
  ({ introReward = [] }: EventGameRecord, window: ActionId, dialog?: string): TaskHook =>
  async (actions, task) => {
    const options = { dialog, reward: introReward, rewardPrioritized: true };
    return (await offerGift(actions, task, window, options)) ?? goTo(actions, SceneName.Merge);
  };

/** The prize for all levels, or regret. Both are for the room. */
export const ending =
  (window: ActionId, options: GiftWindow = {}): TaskHook =>
  async (actions, task) =>
    director.scene?.name === SceneName.Merge
      ? redirect(actions, SceneName.Main, 'preventTaskExecute')
      : offerGift(actions, task, window, options);

export const notice =
  (window: ActionId): TaskHook =>
  async (actions) =>
    (await showWindow(actions, window)) ? undefined : { preventTaskExecute: true };

/** Whoever was dressed shows himself, in the event's own room. */
export const podium =
  (record: EventGameRecord, window: ActionId, rewardSource: string, dialog?: string): TaskHook =>
  async (actions, task) => {
    const { relatedRoomConfigId: eventRoomId, openEventRoomAction, completionReward = [] } = record;
    if (globals.currentRoom?.configId !== eventRoomId) {
      if (openEventRoomAction) await actions.run(openEventRoomAction);
      return { preventTaskExecute: true, stopPropagation: true };
    }
    if (dialog) await talk(actions, dialog);
    globalEvents.emit(MakeoverEvents.START_PODIUM);
    return offerGift(actions, task, window, {
      reward: completionReward,
      eventRoomId,
      rewardSource,
    });
  };
