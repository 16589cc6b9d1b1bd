import {
  Component,
  component,
  globalEvents,
  type Node,
  type Skeleton,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { FadeInAnimation, FadeOutAnimation } from '#scripts/animations/simpleMotions';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { pauseWith } from '#scripts/common/waits';
import { MakeoverEvents } from './MakeoverEvents';

/** Shows the finished look on the podium. */
@component('makeoverPodiumMetaComponent', { menu: 'Ruzid/Main/Rooms/MakeoverPodiumMetaComponent' })
export class makeoverPodiumMetaComponent extends Component {
  /** Where `items` stands on the podium, and its scale there. */
  itemsPosition: Vec2 = vec2();
  itemsScale = 1;
  podiumBackground: Node | null = null;
  podiumEffects: Skeleton | null = null;
  /** Contains the person with everything worn. */
  items: Node | null = null;
  /** The look before the makeover. */
  dirty: Node | null = null;

  override onLoad(): void {
    globalEvents.on(MakeoverEvents.START_PODIUM, this.startPodiumAnimation, this);
  }

  async startPodiumAnimation(): Promise<void> {
    const { items, podiumBackground, podiumEffects } = this;
    await new FadeOutAnimation({ targetNode: items, duration: 0.15 }).run();
    if (items) Object.assign(items, { position: this.itemsPosition, scale: this.itemsScale });
    if (podiumBackground) Object.assign(podiumBackground, { opacity: 0, active: true });
    await new FadeInAnimation({ targetNode: podiumBackground, duration: 0.15 }).run();
    await pauseWith(this, 0.5);
    if (podiumEffects) {
      Object.assign(podiumEffects.node, { opacity: 255, active: true });
      podiumEffects.setAnimation(0, 'transform', false);
      podiumEffects.addAnimation(0, 'idle', true);
    }
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'podium');
    // The sparkles of `transform` are seen first, and then the finished look.
    await pauseWith(this, 0.594);
    await new FadeOutAnimation({ targetNode: this.dirty, duration: 0.33 }).run();
    await new FadeInAnimation({ targetNode: items, duration: 0.306 }).run();
  }
}
