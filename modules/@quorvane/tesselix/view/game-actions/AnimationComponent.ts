import { Component, type ComponentKey, ComponentKeys } from '../../engine';
import type { AnimationResolver } from '../animation-items/AnimationFactory';
import type { Animation } from '../animations';

export interface AnimationComponentOptions {
  resolver?: AnimationResolver | null;
}

interface Unsettled {
  animation: Animation;
  /** Resolves when the animation leaves the list, so that nothing waits for one that never plays. */
  released: Promise<void>;
  release(): void;
}

/** The animations of an entity that are planned or playing. */
export class AnimationComponent extends Component {
  static override readonly KEY: ComponentKey<AnimationComponent> = ComponentKeys.animation;

  readonly resolver: AnimationResolver | null;
  /** In the order of their turns. */
  readonly animations: Animation[] = [];
  private readonly _unsettled: Unsettled[] = [];
  private readonly _tagged = new Map<string, Animation[]>();

  constructor({ resolver = null }: AnimationComponentOptions = {}) {
    super();
    this.resolver = resolver;
  }

  /** Resolves when everything that is planned or playing now has settled. */
  get settled(): Promise<void> {
    const ends = this._unsettled.map(({ animation, released }) =>
      Promise.race([animation.settled, released]),
    );
    return Promise.all(ends).then(() => {});
  }

  addAnimation(animation: Animation): void {
    this.animations.push(animation);
    let release = (): void => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    this._unsettled.push({ animation, released, release });
  }

  addTaggedAnimation(tag: string, animation: Animation): void {
    this._tagged.set(tag, [...this.getAnimationsByTag(tag), animation]);
  }

  getAnimationsByTag(tag: string): readonly Animation[] {
    return this._tagged.get(tag) ?? [];
  }

  removeAnimation(animation: Animation): void {
    const index = this.animations.indexOf(animation);
    if (index >= 0) this.animations.splice(index, 1);
  }

  removeSettledAnimation(animation: Animation): void {
    const index = this._unsettled.findIndex((one) => one.animation === animation);
    if (index >= 0) this._unsettled.splice(index, 1)[0].release();
  }

  removeTaggedAnimation(tag: string, animation: Animation): void {
    const tagged = [...this.getAnimationsByTag(tag)];
    const index = tagged.indexOf(animation);
    if (index < 0) return;
    tagged.splice(index, 1);
    if (tagged.length > 0) this._tagged.set(tag, tagged);
    else this._tagged.delete(tag);
  }
}
