import { Component, component, director, globalEvents, reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { reportFault } from '#scripts/common/reportFault';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { once } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { ACTION_TASKS, ActionTasks } from '../../meta/RoomEvents';
import { goOnAfterThanks, type RoomRewardKind, thankPlayer } from './roomThanks';
import type { StoryScene, StoryStage, StoryTask } from './StoryTask';
import { scenesByAction, storyScenes } from './storyScenes';

const scenes: Readonly<Record<string, StoryScene>> = storyScenes;

/** Plays the scene of a task that places no furniture, and the thanks for the tasks of a room. */
@component('roomTutorialMetaComponent', { menu: 'Ruzid/Main/Rooms/RoomTutorialComponent' })
export class roomTutorialMetaComponent extends Component implements StoryStage {
  #isThanking = false;

  get itemsManager(): itemsManagerMetaComponent | null {
    return director.scene?.getComponentInChildren(itemsManagerMetaComponent) ?? null;
  }

  override onLoad(): void {
    globalEvents.on(RoomSceneEvents.ROOM_REWARD_RECEIVED, this.tasksRewardReceived, this);
    globalEvents.on(ActionTasks.RUN, this.runActionTask, this);
    for (const [action, scene] of Object.entries(scenesByAction))
      globalEvents.on(ACTION_TASKS + action, (task?: StoryTask) => this.play(scene, task), this);
  }

  /** The story pauses during the thanks. If the room is left meanwhile, the story may go on. */
  override onDestroy(): void {
    if (!this.#isThanking) return;
    this.#isThanking = false;
    service('tutorialMetaHelper').checkerEnabled(true);
  }

  runActionTask(task: StoryTask = {}): void {
    const { name = '', onEnd } = task;
    if (Object.hasOwn(scenes, name)) {
      void this.play(name, task);
      return;
    }
    console.error(`Action meta task "${name}" not found`);
    onEnd?.();
  }

  async tasksRewardReceived(kind?: string): Promise<void> {
    if (kind !== 'first' && kind !== 'second') return;
    await busy.during(GameFlags.AWAIT_RECEIVED_ROOM_REWARD, () => this.#thank(kind));
  }

  async #thank(kind: RoomRewardKind): Promise<void> {
    this.#isThanking = true;
    try {
      service('tutorialMetaHelper').checkerEnabled(false);
      await thankPlayer(kind);
    } catch (error) {
      reportError(error);
    }
    // The room has been left meanwhile.
    if (!this.#isThanking) return;
    this.#isThanking = false;
    try {
      goOnAfterThanks(kind);
      if (kind === 'first') this.onHalfTaskRewardReceived();
    } catch (error) {
      reportError(error);
    }
  }

  /** The room's pack may be offered from now on. */
  onHalfTaskRewardReceived(): void {
    void runAction(ACTIONS.SET_NEED_SHOW_ROOM_PACK_WINDOW);
  }

  /** Plays a scene. Every scene ends its task, once. */
  private async play(name: string, task: StoryTask = {}): Promise<void> {
    const end = once(() => task.onEnd?.());
    try {
      await scenes[name](task, this, end);
    } catch (error) {
      reportFault(`The scene "${name}" was broken off:`, error);
      blockInput(false);
    }
    end();
  }
}
