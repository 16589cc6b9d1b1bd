import type { StateKey } from '@quorvane/tesselix/engine';
import type { GameActionBuilder, GameActionEntry } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { AsyncAnimationBuilder } from '../../presentation/wrappers/AsyncAnimationBuilder';
import { StopActionDecoratorActionBuilder } from '../../presentation/wrappers/StopActionDecoratorActionBuilder';
import { SoundDecoratorActionBuilder } from '../../presentation/wrappers/withSound';

export type Stage = GameActionEntry[];

/** Runs the builder in passes that have this state. */
export const on = (state: StateKey, builder: GameActionBuilder): GameActionEntry => ({ state, builder });

/** The board doesn't wait for it to end. */
export const inBackground = (builder: GameActionBuilder) => new AsyncAnimationBuilder(builder);

/** Ends the item's current flight first. */
export const instead = (builder: GameActionBuilder) => new StopActionDecoratorActionBuilder(builder);

export const withSound = (builder: GameActionBuilder, sound: EffectName) =>
  new SoundDecoratorActionBuilder(builder, { sound });
