import { component, globalEvents, Skeleton } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type EffectOptions, PooledEffect, playPasses } from './PooledEffect';

/** A broom that sweeps. Not used yet. */
@component('broomCleaning')
export class broomCleaning extends PooledEffect {
  protected override play(options: EffectOptions = {}): void {
    this.applyTransform(options);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'broomClean');
    playPasses(this.getComponent(Skeleton), options, (options.repeat ?? 0) + 1, () => this.finish(options));
  }
}
