import { Component, component, globalEvents, type Node } from '@quorvane/stage';
import { FadeOutAnimation } from '#scripts/animations/simpleMotions';
import { isTaskDone } from '../currentRoom';
import { BathSceneEvents } from './BathSceneEvents';
import { type BathRequest, isBathOver } from './bathScene';
import type { richLadyBathSceneItemMetaComponent } from './richLadyBathSceneItemMetaComponent';

/** The scene of the room's last tasks, in which Doravi takes a bath. Afterwards it is hidden. */
@component('richLadyBathSceneMetaComponent', { menu: 'Ruzid/Main/Rooms/RichLadyBathSceneMetaComponent' })
export class richLadyBathSceneMetaComponent extends Component {
  items: richLadyBathSceneItemMetaComponent[] = [];
  /** Contains the tub. */
  mainNode: Node | null = null;
  /** Darkens the room for the candles, until somebody comes in. */
  shade: richLadyBathSceneItemMetaComponent | null = null;

  override onLoad(): void {
    void this.updateState();
    globalEvents.on(BathSceneEvents.CHECK_TASK, this.updateState, this);
    globalEvents.on(BathSceneEvents.SHOW_BY_TASK, this.showByTaskId, this);
    globalEvents.on(BathSceneEvents.HIDE_SHADE, this.hideShade, this);
    globalEvents.on(BathSceneEvents.END_SCENE, this.endScene, this);
  }

  async updateState({ taskId, onEnd }: BathRequest = {}): Promise<void> {
    if (isBathOver()) {
      for (const node of [this.mainNode, ...this.items.map((item) => item.node)])
        if (node) node.active = false;
      onEnd?.();
      return;
    }
    const changes = this.items.map((item) => {
      const isNow = item.requiredTaskId === taskId;
      return isNow || isTaskDone(item.requiredTaskId) ? item.show(isNow) : item.hide();
    });
    // When the room loads there is no task, and the tub must be right at once.
    if (changes.length > 0 && taskId) await Promise.all(changes);
    globalEvents.emit(BathSceneEvents.CHECK_BATHTUB, { taskId, onEnd });
  }

  async showByTaskId({ state, taskId, onEnd }: BathRequest & { state?: boolean } = {}): Promise<void> {
    const items = this.items.filter(({ requiredTaskId }) => requiredTaskId === taskId);
    await Promise.all(items.map((item) => (state ? item.show(true) : item.hide(true))));
    onEnd?.();
  }

  hideShade(): void {
    void this.shade?.hide();
  }

  endScene(): void {
    const animation = { targetNode: this.mainNode, duration: 0.5, toggleActive: true };
    void new FadeOutAnimation(animation).run();
    for (const item of this.items) void item.hide();
  }
}
