import { component, type Node } from '@quorvane/stage';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { fadeIn, fadeOut, play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

const FADE = 0.333;

/** A critic comes, eats and leaves. */
@component('WilliamCafeSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/WilliamCafeSceneMetaComponent' })
export class WilliamCafeSceneMetaComponent extends RoomBehaviour {
  /** The critic, and his fork in front of the table. The fork's node emits `VIEW_LOADED`. */
  _criticNodes: Node[] = [];

  override onLoad(): void {
    this.updateOnViewLoaded(this._criticNodes[1]);
  }

  criticShow(): void {
    for (const node of this._criticNodes) fadeIn(node, FADE);
  }
  criticHide(): void {
    for (const node of this._criticNodes) fadeOut(node, FADE);
  }

  criticEat(): void {
    this.playAll('criticEatingStart', 'criticEatingIdle', 'criticEatingEnd', 'criticIdle');
  }
  criticEatIdle(): void {
    this.playAll('criticEatingStart', 'criticEatingIdle');
  }

  /** Lets the critic finish his bite, and then hides him. */
  criticEatEnd(): void {
    for (const node of this._criticNodes) {
      const critic = skeletonUnder(node);
      if (!critic) continue;
      node.active = true;
      critic.onComplete = () =>
        playOnce(critic, 'criticEatingEnd', () => {
          critic.setAnimation(0, 'criticIdle', true);
          critic.onComplete = () => {
            critic.onComplete = null;
            fadeOut(node, FADE);
          };
        });
    }
  }

  override _updateState(): void {
    // The critic comes in step 15 of the story, keeps eating from step 17 on and leaves in step 19.
    if (this.nextStep < 16 || this.nextStep >= 20) return;
    if (this.nextStep >= 18) this.criticEatIdle();
    else this.criticShow();
  }

  private playAll(...names: string[]): void {
    for (const node of this._criticNodes) {
      const critic = skeletonUnder(node);
      if (critic) node.active = true;
      play(critic, ...names);
    }
  }
}
