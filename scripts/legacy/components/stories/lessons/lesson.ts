import type { ActionId } from '@quorvane/playrig';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, type Node, reportError } from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { service } from '#scripts/common/services';
import { untilWindow, withInputEnabled } from '#scripts/common/waits';
import { tutorialTargetMetaComponent } from '../../room-scene/widgets/tutorialTargetMetaComponent';
import { perform, wait } from '../cues';
import { restoreHud } from '../hud';
import type { Cue, DialogOrCue } from '../Story';
import { type TalkOptions, talk } from '../talk';

/** Plays a lesson above the windows. Even if it fails, hot keys and interface come back afterwards. */
export async function teach(...beats: readonly DialogOrCue[]): Promise<void> {
  globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, true);
  globalEvents.emit(DialogEvents.SET_GROUP, 'topCamera');
  try {
    await withInputEnabled(() => perform(beats));
  } catch (error) {
    reportError(error);
  }
  globalEvents.emit(DialogEvents.SET_GROUP, 'default');
  globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, false);
  // An open window brings the interface back when it is closed.
  if (!service('WindowsHelper').isWindowOpened()) await restoreHud();
}

/** Opens a window. Goes on when it is fully shown, or won't open. */
export const openWindow =
  (action: ActionId, options: object): Cue =>
  () =>
    untilWindow(WindowComponent.EVENT_SHOWN, (shown) =>
      service('ActionManager').run(action, { ...opensDuring.story, ...options, ...shown }),
    );

/** One line that nobody can skip. */
export const say = (dialogName: string, options: TalkOptions = {}): Cue =>
  talk(dialogName, { isUnskippable: true, ...options });

export interface Goal {
  /** The hand finds the target by this id. */
  id: number;
  find(): Node | null | undefined;
  /** Seconds after which the lesson goes on without a tap. */
  timeout?: number;
}

/** Makes the node a target. It may be one already, from an earlier lesson. */
function makeTarget(node: Node, id: number): void {
  const target =
    node.getComponent(tutorialTargetMetaComponent) ?? node.addComponent(tutorialTargetMetaComponent);
  target.autoCalcScale = true;
  if (!target.ids.includes(id)) target.ids = [...target.ids, id];
}

/** Says a line, and lights up the only thing that can be tapped then. */
export const promptTap =
  (dialogName: string, { id, find, timeout }: Goal, options: TalkOptions = {}): Cue =>
  async () => {
    let isOver = false;
    const lightUp = async (): Promise<void> => {
      globalEvents.emit(DialogEvents.DISABLE_CLICKS);
      const node = find();
      // The player may just have opened another tab. Without a target, a tap anywhere leads on.
      if (node?.activeInHierarchy) {
        makeTarget(node, id);
        // A button of the interface, which is hidden now, may have the same number.
        globalEvents.emit(RoomSceneEvents.HIGHLIGHT_NODE, { id }, node);
      } else globalEvents.emit(DialogEvents.ENABLE_CLICKS);
      if (!timeout) return;
      await wait(timeout);
      if (!isOver) globalEvents.emit(DialogEvents.CLICK);
    };
    await say(dialogName, { ...options, afterLine: { 1: lightUp } })();
    isOver = true;
  };
