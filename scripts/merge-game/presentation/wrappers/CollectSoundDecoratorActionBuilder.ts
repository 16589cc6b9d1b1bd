import { type EntityRecord, MultipleResourcesComponent, type State } from '@quorvane/tesselix/engine';
import type { GameActionBuilder } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { SoundDecoratorActionBuilder, type SoundDecoratorOptions } from './SoundDecoratorActionBuilder';

export interface CollectSoundOptions extends SoundDecoratorOptions {
  /** By resource. */
  resourceSounds?: Readonly<Record<number, EffectName | undefined>>;
}

/** Sounds like the first of the collected resources that has a sound. */
export class CollectSoundDecoratorActionBuilder extends SoundDecoratorActionBuilder {
  private readonly _resourceSounds: NonNullable<CollectSoundOptions['resourceSounds']>;

  constructor(builder: GameActionBuilder, { resourceSounds = {}, ...options }: CollectSoundOptions = {}) {
    super(builder, options);
    this._resourceSounds = resourceSounds;
  }

  protected override _getSound(state: State<readonly EntityRecord[]> | null): EffectName | null {
    for (const { entity } of state?.data ?? []) {
      const pack = entity?.getEnabledComponent(MultipleResourcesComponent.KEY);
      for (const { type } of Object.values(pack?.resources ?? {})) {
        const sound = this._resourceSounds[type];
        if (sound) return sound;
      }
    }
    return this._sound;
  }
}
