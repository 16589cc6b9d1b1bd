import { component, Skeleton } from '@quorvane/stage';
import { type EffectOptions, PooledEffect, playPasses } from './PooledEffect';

/** The puff in which furniture appears. */
@component('furnitureSpawn')
export class furnitureSpawn extends PooledEffect {
  protected override play(options: EffectOptions = {}): void {
    this.applyTransform(options);
    playPasses(this.getComponent(Skeleton), options, 1, () => this.finish(options));
  }

  override onDestroy(): void {
    const skeleton = this.getComponent(Skeleton);
    if (skeleton) skeleton.onComplete = null;
  }
}
