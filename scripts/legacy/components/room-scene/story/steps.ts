import { globalEvents } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { SCENERY_UPDATE } from '#scripts/common/RoomSceneEvents';
import { firstAnswer } from '#scripts/common/waits';
import { ActionTasks } from '../../meta/RoomEvents';
import type { Launchers } from '../../stories/launchers';
import type { StoryScene, StoryStage, StoryTask } from './StoryTask';
import { hideInterface, launch } from './storyScripts';

/** Seconds. Scenery takes one to fade. */
const PARTS_TIMEOUT = 10;
const SCENERY_TIMEOUT = 3;

/** Shows or hides the fixed parts of the room that belong to the task, and waits for them. */
export async function changeFixedParts({ taskId }: StoryTask, waiter: StoryStage): Promise<void> {
  await firstAnswer({
    waiter,
    event: ActionTasks.CHECK_COMPLETION,
    limit: PARTS_TIMEOUT,
    question: (onEnd) => [{ taskId, onEnd }],
  });
}

/** Like `changeScenery`, but waits for the first piece that answers. Not every piece does. */
async function awaitScenery({ taskId }: StoryTask, waiter: StoryStage): Promise<void> {
  await firstAnswer({
    waiter,
    event: SCENERY_UPDATE,
    limit: SCENERY_TIMEOUT,
    question: (onEnd) => [{ taskId, onEnd }],
  });
}

/** Lets the scenery of the task appear or disappear, and doesn't wait for it. */
export function changeScenery({ taskId }: StoryTask): void {
  globalEvents.emit(SCENERY_UPDATE, { taskId });
}

/** Hides the interface and blocks touches. The script that follows brings both back. */
export function clearTheStage(): void {
  hideInterface();
  blockInput(true);
}

// The functions below create scenes. They differ in how they prepare the room for the script.

export const atOnce =
  (launcher: keyof Launchers): StoryScene =>
  () =>
    launch(launcher);

export const onClearStage =
  (launcher: keyof Launchers): StoryScene =>
  () => {
    clearTheStage();
    return launch(launcher);
  };

export const afterFixedParts =
  (launcher: keyof Launchers): StoryScene =>
  async (task, stage) => {
    await changeFixedParts(task, stage);
    await launch(launcher);
  };

export const withScenery =
  (launcher: keyof Launchers): StoryScene =>
  async (task, stage) => {
    changeScenery(task);
    await changeFixedParts(task, stage);
    await launch(launcher);
  };

export const afterScenery =
  (launcher: keyof Launchers): StoryScene =>
  async (task, stage) => {
    clearTheStage();
    await awaitScenery(task, stage);
    await changeFixedParts(task, stage);
    await launch(launcher);
  };

/** For scenes that explain a timed event: their script needs the event's name. */
export const forEvent =
  (launcher: keyof Launchers): StoryScene =>
  ({ eventName }) => {
    hideInterface();
    return launch(launcher, (done) => [eventName, done]);
  };
