import { component, type GlobalListener, globalEvents, type Node, tween } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { userStorage } from '../../../saved-data/userStorage';
import { IS_LOOPED, SoundEvents } from '../../../sound/SoundEvents';
import { ActionTasks } from '../../RoomEvents';
import { itemTaskAnimationMetaComponent } from './itemTaskAnimationMetaComponent';

const SOUND = 'fireplace';

export interface LightOptions {
  /** Without it, `skipAnimation` leaves the fire unlit. */
  isTaskComplete?: boolean;
  skipAnimation?: boolean;
  onEnd?: () => void;
}

/** A fireplace that can be lit and put out. It crackles while it burns. */
@component('fireplaceTaskAnimationMetaComponent', {
  menu: 'Ruzid/Main/Items/TaskAnimations/FireplaceTaskAnimationComponent',
})
export class fireplaceTaskAnimationMetaComponent extends itemTaskAnimationMetaComponent {
  /** All fires share one sound. */
  private static isPlaying = false;
  /** The fire. Without any nodes, the fireplace always counts as lit. */
  animatingNodes: Node[] = [];
  /** Cards also create fireplaces, take their picture and destroy them, while another one burns. */
  #isInRoom = false;

  override onLoad(): void {
    this.#isInRoom = true;
    // Without `super`: the item shows the fire if its task is done, and later only these events change it.
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
    // The room may still put the fire out as it loads.
    this.scheduleOnce(() => this.updateSound(), 0.25);
  }

  override onDestroy(): void {
    if (this.#isInRoom) this.setSound(false);
  }

  async animateTask({ isTaskComplete, skipAnimation, onEnd }: LightOptions = {}): Promise<void> {
    const isRefused = !isTaskComplete && skipAnimation;
    if (!isRefused && this.animatingNodes.length > 0) {
      const fires = this.animatingNodes.map((node) => {
        node.opacity = skipAnimation ? 255 : 0;
        node.active = true;
        return skipAnimation ? null : tween(node).to(1, { opacity: 255 }).start().finished;
      });
      if (!skipAnimation) await Promise.all(fires);
      if (this.isValid) this.updateSound();
    }
    onEnd?.();
  }

  blackout(): void {
    if (this.animatingNodes.length === 0) return;
    this.setSound(false);
    for (const node of this.animatingNodes) {
      node.opacity = 0;
      node.active = false;
    }
  }

  private updateSound(): void {
    this.setSound(this.animatingNodes.every(({ active }) => active) && !userStorage.getParam('muteSounds'));
  }

  private setSound(isOn: boolean): void {
    if (fireplaceTaskAnimationMetaComponent.isPlaying === isOn) return;
    fireplaceTaskAnimationMetaComponent.isPlaying = isOn;
    if (isOn) globalEvents.emit(InterfaceEvents.PLAY_SOUND, SOUND, IS_LOOPED);
    else globalEvents.emit(SoundEvents.STOP_SOUND, SOUND);
  }

  private listeners(): [event: string, handler: (options?: LightOptions) => unknown][] {
    return [
      [ActionTasks.LIGHT_FIREPLACE, this.animateTask],
      [ActionTasks.SNUFF_FIREPLACE, this.blackout],
      [SoundEvents.SETTINGS_CHANGED, this.updateSound],
    ] satisfies GlobalListener[];
  }
}
