import type { ActionId, WindowManager } from '@quorvane/playrig';
import { director, globalEvents, view } from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { tutorialTargetMetaComponent } from '../room-scene/widgets/tutorialTargetMetaComponent';
import { userStorage } from '../saved-data/userStorage';
import { attempt, wait } from './cues';
import { showOnly } from './hud';
import type { Cue } from './Story';
import { type TalkOptions, talk } from './talk';

/** Seconds that a window may take to open. */
const WINDOW_TIMEOUT = 5;

/** Event of the window manager: a window has appeared. */
const WINDOW_SHOWN = 'shown';

/** Options of a speech bubble that leaves room for a button. */
export const besideButton = { isUnskippable: true, width: 1440 };

/** Width of the usual speech bubble, and how much the tasks button hides of it on the narrowest screen. */
const BUBBLE = { width: 1868, hidden: 170 };

/** Makes the usual speech bubble narrower by as much as the tasks button would hide of it. */
function besideTasks(): TalkOptions {
  const sideWidth = (view.visibleSize.width - view.designSize.width) / 2 - view.edge;
  return { isUnskippable: true, width: BUBBLE.width - Math.max(0, BUBBLE.hidden - sideWidth), anchor: 1 };
}

/** Whether the player can see the target, or could if its bar were shown. */
export function isTargetThere(id: number): boolean {
  const targets = director.scene?.getComponentsInChildren(tutorialTargetMetaComponent) ?? [];
  return targets.some(({ ids, node }) => ids.includes(id) && node.active);
}

/** Makes the running dialog continue with a tap on the target, or with a tap anywhere if there is none. */
function pointAt(id: number): void {
  if (isTargetThere(id)) globalEvents.emit(RoomSceneEvents.HIGHLIGHT_NODE, { id });
  else globalEvents.emit(DialogEvents.ENABLE_CLICKS);
}

/** Shows only this item of the interface, with `bars`. Only a tap on the target in it leads on. */
export const leadTo =
  (item: string, id: number, ...bars: readonly string[]): Cue =>
  async () => {
    globalEvents.emit(DialogEvents.DISABLE_CLICKS);
    await showOnly(item, ...bars);
    pointAt(id);
  };

const windowShown = (): Promise<void> => {
  const windows: WindowManager = service('WindowManager');
  return new Promise((resolve) => {
    windows.once(WINDOW_SHOWN, () => resolve());
  });
};

/** Plays a dialog above the windows until the player has tapped the target in the one that opens. */
async function awaitTap(dialogName: string, id: number, shown: Promise<void>): Promise<void> {
  const begin = (): void => {
    globalEvents.emit(DialogEvents.DISABLE_CLICKS);
    globalEvents.emit(DialogEvents.SET_GROUP, 'topCamera');
    void Promise.race([shown, wait(WINDOW_TIMEOUT)]).then(() => pointAt(id));
  };
  await talk(dialogName, { noDialog: true, isUnskippable: true, afterLine: { 1: begin } })();
  globalEvents.emit(DialogEvents.SET_GROUP, 'default');
}

interface TaskLead {
  /** The dialog that asks for the work, and the one without words that waits for it. */
  dialogs: readonly [asks: string, waits: string];
  /** The player's `tutorialStep` during the two dialogs. The first is also the id of the tasks button. */
  steps: readonly [number, number];
  /** Id of the task's button in the window. */
  target: number;
}

/** Leads the player through the tasks button to a task in the window. */
export const leadToTask =
  ({ dialogs: [asks, waits], steps: [first, second], target }: TaskLead): Cue =>
  async () => {
    const shown = windowShown();
    userStorage.setTutorial(first);
    await talk(asks, { ...besideTasks(), afterLine: { 1: leadTo('openTasks', first) } })();
    userStorage.setTutorial(second);
    // The button itself opens nothing while the story is told.
    openTasks();
    await awaitTap(waits, target, shown);
  };

/** Opens the tasks window, and leads the player to a task in it. */
export const leadInTasks =
  (dialogName: string, target: number): Cue =>
  async () => {
    const shown = windowShown();
    openTasks();
    await awaitTap(dialogName, target, shown);
  };

const openWindow =
  (action: ActionId): Cue =>
  () =>
    attempt(() => runAction(action, opensDuring.story));

export const openTasks = openWindow(ACTIONS.SHOW_META_TASKS_WINDOW);
export const openJournal = openWindow(ACTIONS.SHOW_JOURNAL_WINDOW);
