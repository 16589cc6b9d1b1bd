import { Component, component, type Skeleton } from '@quorvane/stage';

/** An effect that plays once each time it is run. Not used yet. */
@component('SpineAnimationViewComponent')
export class SpineAnimationViewComponent extends Component {
  _skeleton: Skeleton | null = null;
  _animationKey = 'putDown';

  override onLoad(): void {
    if (this._skeleton) this._skeleton.node.active = false;
  }

  /** Resolves when the animation has ended, at once if it can't play, or when its node is destroyed. */
  async run(): Promise<void> {
    const skeleton = this._skeleton;
    if (!skeleton?.isValid) return;
    const { node } = skeleton;
    node.active = true;
    if (!skeleton.addAnimation(0, this._animationKey, false)) return;
    await new Promise<void>((resolve) => {
      const unsubscribe = node.whenDestroyed(resolve);
      skeleton.onComplete = () => {
        skeleton.onComplete = null;
        unsubscribe();
        resolve();
      };
    });
  }
}
