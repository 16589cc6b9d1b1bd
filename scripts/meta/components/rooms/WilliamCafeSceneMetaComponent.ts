import { component, type Node } from '@quorvane/stage';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { fadeIn, fadeOut, play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

const FADE = 0.333;

/** A critic comes, eats and leaves. */
@component('WilliamCafeSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/WilliamCafeSceneMetaComponent' })
export class WilliamCafeSceneMetaComponent extends RoomBehaviour {
  /** The second one is a room item. */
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

  /** Lets him finish his bite first. */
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
    if (this.step < 16 || this.step >= 20) return;
    if (this.step >= 18) this.criticEatIdle();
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
