import { component, delay, globalEvents, run, type Skeleton } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { itemTaskAnimationMetaComponent } from '../../meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { playOnce } from '../../meta/items/taskAnimations/playOnce';
import { ACTION_TASKS } from '../../meta/RoomEvents';

const DESTROY = `${ACTION_TASKS}destroySandcastle`;
/** Seconds in which everybody looks at what is left. */
const SHOCK_SECONDS = 2;

interface Destruction {
  onEnd?: () => void;
  /** Calls `onEnd` at once and changes nothing, unless `isTaskComplete` is set, too. Neither is sent yet. */
  skipAnimation?: boolean;
  isTaskComplete?: boolean;
}

/** The sand castle on the surfer's island, which is destroyed in the story. */
@component('sandCastleTaskAnimationMetaComponent', {
  menu: 'Ruzid/Main/Items/TaskAnimations/SandCastleTaskAnimationComponent',
})
export class sandCastleTaskAnimationMetaComponent extends itemTaskAnimationMetaComponent {
  /** Plays the destruction. */
  animation: Skeleton | null = null;

  override onLoad(): void {
    super.onLoad();
    globalEvents.on(DESTROY, this.destroySandcastle, this);
  }

  destroySandcastle({ onEnd, isTaskComplete, skipAnimation }: Destruction = {}): void {
    const { animation } = this;
    if ((skipAnimation && !isTaskComplete) || !animation) {
      onEnd?.();
      return;
    }
    animation.node.active = true;
    playOnce(animation, 'play', () => {
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'surferIslandSandCastleDestroyed');
      // The scene does the waiting, because a delay on a hidden node would pause.
      const { scene } = animation.node;
      animation.node.active = false;
      if (scene) void run(scene, delay(SHOCK_SECONDS)).then(onEnd);
    });
  }
}
