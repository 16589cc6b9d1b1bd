import { Component, component, globalEvents, type Node, type Skeleton } from '@quorvane/stage';
import { playOnce } from '../../meta/items/taskAnimations/playOnce';
import { isTaskDone } from '../currentRoom';
import { BathSceneEvents } from './BathSceneEvents';
import { type BathRequest, BathTasks, isBathOver } from './bathScene';

type Done = (() => void) | undefined;

/** The water in the tub, with or without Doravi. */
@component('richLadyBathSceneBathtubMetaComponent')
export class richLadyBathSceneBathtubMetaComponent extends Component {
  /** Contains `waterStream`. Shown while the water runs. */
  waterMask: Node | null = null;
  /** Contains `doraviSpine`, which draws the full tub, also when Doravi isn't in it. */
  doraviMask: Node | null = null;
  waterStream: Skeleton | null = null;
  doraviSpine: Skeleton | null = null;

  override onLoad(): void {
    this.updateState();
    globalEvents.on(BathSceneEvents.CHECK_BATHTUB, this.updateState, this);
    globalEvents.on(BathSceneEvents.RUN_BATH, this.runBath, this);
    globalEvents.on(BathSceneEvents.DORAVI_SURPRISED, this.doraviSurprised, this);
    globalEvents.on(BathSceneEvents.HIDE_DORAVI, this.hideDoravi, this);
    globalEvents.on(BathSceneEvents.END_SCENE, this.endScene, this);
  }

  updateState({ taskId, onEnd }: BathRequest = {}): void {
    if (!this.doraviSpine || isBathOver()) this.endScene();
    else if (taskId === BathTasks.RELAX) {
      this.play('relax', 'idle', onEnd);
      return;
    } else if (isTaskDone(BathTasks.RUN_BATH)) {
      this.showBath();
      this.hideDoravi();
    }
    onEnd?.();
  }

  runBath({ onEnd }: BathRequest = {}): void {
    const { waterStream, waterMask } = this;
    if (this.doraviSpine && waterStream) {
      if (waterMask) waterMask.active = true;
      playOnce(waterStream, 'play', () => {
        if (waterMask) waterMask.active = false;
      });
    }
    this.play('runBath', 'idleEmpty', onEnd);
  }

  doraviSurprised({ onEnd }: BathRequest = {}): void {
    this.play('surprised', 'idle', onEnd);
  }

  hideDoravi(): void {
    this.doraviSpine?.setAnimation(0, 'idleEmpty', true);
  }

  endScene(): void {
    if (this.doraviMask) this.doraviMask.active = false;
  }

  private showBath(): void {
    if (this.doraviMask) this.doraviMask.active = true;
  }

  private play(animation: string, idleAnimation: string, onEnd: Done): void {
    const { doraviSpine } = this;
    if (!doraviSpine) {
      onEnd?.();
      return;
    }
    this.showBath();
    playOnce(doraviSpine, animation, () => {
      doraviSpine.setAnimation(0, idleAnimation, true);
      onEnd?.();
    });
  }
}
