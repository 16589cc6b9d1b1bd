import { call, component, delay, globalEvents, run, type Skeleton, sequence } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type EffectOptions, PooledEffect, playPasses } from './PooledEffect';

const sound = (name: 'clap' | 'laugh') =>
  call(() => globalEvents.emit(InterfaceEvents.PLAY_SOUND, `charactersHighFive_${name}`));

/** Doravi and Robin give each other a high five after their work. */
@component('charactersHighFive')
export class charactersHighFive extends PooledEffect {
  doravi: Skeleton | null = null;
  robin: Skeleton | null = null;

  protected override play(options: EffectOptions = {}): void {
    this.applyTransform(options);
    const both = [this.doravi, this.robin];
    let playing = both.length;
    for (const one of both)
      playPasses(one, { type: 'highFive' }, 1, () => {
        playing--;
        if (playing === 0) this.finish(options);
      });
    // In time with the animation.
    if (this.robin)
      void run(this.robin.node, sequence(delay(1.2), sound('clap'), delay(0.8), sound('laugh')));
  }

  override onDestroy(): void {
    for (const one of [this.doravi, this.robin]) if (one) one.onComplete = null;
  }
}
