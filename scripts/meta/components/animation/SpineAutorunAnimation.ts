import { Component, component, type Skeleton } from '@quorvane/stage';

/** Plays a chain of animations from the start whenever it is enabled. Not used yet. */
@component('SpineAutorunAnimation', { menu: 'UI-Kit/Custom/SpineAutorunAnimation' })
export class SpineAutorunAnimation extends Component {
  _animationNameChain: string[] = [];
  _isLastAnimationLooped = true;
  _skeleton: Skeleton | null = null;

  override onEnable(): void {
    this.#play(0);
  }

  override onDisable(): void {
    if (this._skeleton) this._skeleton.onComplete = null;
  }

  #play(index: number): void {
    const skeleton = this._skeleton;
    const name = this._animationNameChain[index];
    if (!skeleton?.isValid || !name) return;
    skeleton.onComplete = () => {
      skeleton.onComplete = null;
      this.#play(index + 1);
    };
    const isLast = index === this._animationNameChain.length - 1;
    skeleton.setAnimation(0, name, isLast && this._isLastAnimationLooped);
  }
}
