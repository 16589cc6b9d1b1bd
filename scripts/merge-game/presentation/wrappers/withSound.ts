// Sounds that accompany animations.

import {
  AccumulateComponent,
  type Entity,
  type EntityRecord,
  LockComponent,
  type MergeRecord,
  MultipleResourcesComponent,
  type State,
  TagComponent,
} from '@quorvane/tesselix/engine';
import { AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { AudioEffectsHelper } from '../toolkit/sounds';

export interface SoundDecoratorOptions {
  sound?: EffectName | null;
}

/** Plays a sound together with the inner builder's animations. */
export class SoundDecoratorActionBuilder extends GameActionBuilder {
  protected readonly _sound: EffectName | null;

  constructor(
    protected readonly _builder: GameActionBuilder,
    { sound = null }: SoundDecoratorOptions = {},
  ) {
    super();
    this._sound = sound;
  }

  override build(state: State | null): AnimationData[][] {
    const sound = this._getSound(state);
    const groups = this._builder.build(state);
    return sound ? [...groups, [new AnimationData(null, AudioEffectsHelper.create(sound))]] : groups;
  }

  protected _getSound(_state: State | null): EffectName | null | undefined {
    return this._sound;
  }
}

export interface AccumulateSoundOptions extends SoundDecoratorOptions {
  /** Keyed by the value that was reached. */
  accumulateSounds?: Readonly<Record<number, EffectName | undefined>>;
}

/** Plays the sound of the value that an item has reached, or `sound` when it is empty again. */
export class AccumulateSoundDecoratorActionBuilder extends SoundDecoratorActionBuilder {
  private readonly _accumulateSounds: NonNullable<AccumulateSoundOptions['accumulateSounds']>;

  constructor(
    builder: GameActionBuilder,
    { accumulateSounds = {}, ...options }: AccumulateSoundOptions = {},
  ) {
    super(builder, options);
    this._accumulateSounds = accumulateSounds;
  }

  protected override _getSound(state: State<readonly EntityRecord[]> | null): EffectName | null | undefined {
    for (const { entity } of state?.data ?? []) {
      const value = entity?.getEnabledComponent(AccumulateComponent.KEY)?.currentValue;
      if (value) return this._accumulateSounds[value];
    }
    return this._sound;
  }
}

export interface CollectSoundOptions extends SoundDecoratorOptions {
  /** Keyed by resource. */
  resourceSounds?: Readonly<Record<number, EffectName | undefined>>;
}

/** Plays the sound of the first collected resource that has one, or else `sound`. */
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

/** Each higher than the one before. */
const MERGE_SOUNDS = ['merge1', 'merge2', 'merge3', 'merge4', 'merge5', 'merge6', 'merge7'] as const;

const isInWeb = (item: Entity): boolean => item.getEnabledComponent(LockComponent.KEY)?.type === 'web';

/** The sound of a merge rises with the level of its items, and starts over after the seventh. */
export class MergeSoundDecoratorActionBuilder extends SoundDecoratorActionBuilder {
  protected override _getSound(state: State<Partial<MergeRecord>> | null): EffectName {
    const merged: readonly Entity[] = state?.data?.mergedEntities ?? [];
    if (merged.some(isInWeb)) return 'removeWeb';
    const level = Number(merged[0]?.getComponent(TagComponent.KEY)?.value) || 0;
    return MERGE_SOUNDS[Math.max(0, level - 1) % MERGE_SOUNDS.length]!;
  }
}
