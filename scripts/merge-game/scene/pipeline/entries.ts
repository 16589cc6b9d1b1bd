import type { StateKey } from '@quorvane/tesselix/engine';
import type { GameActionBuilder, GameActionEntry } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { AsyncAnimationBuilder } from '../../presentation/wrappers/AsyncAnimationBuilder';
import { StopActionDecoratorActionBuilder } from '../../presentation/wrappers/StopActionDecoratorActionBuilder';
import { SoundDecoratorActionBuilder } from '../../presentation/wrappers/withSound';

export type Stage = GameActionEntry[];

/** Runs the builder in each pass of the board's rules that sets this state. */
export const on = (state: StateKey, builder: GameActionBuilder): GameActionEntry => ({ state, builder });

/** The board doesn't wait for the builder's animations to end. */
export const inBackground = (builder: GameActionBuilder) => new AsyncAnimationBuilder(builder);

/** Ends the item's current flight before the builder moves it. */
export const instead = (builder: GameActionBuilder) => new StopActionDecoratorActionBuilder(builder);

/** Adds a sound to the builder's animations. With a plain `GameActionBuilder`, there is only the sound. */
export const withSound = (builder: GameActionBuilder, sound: EffectName) =>
  new SoundDecoratorActionBuilder(builder, { sound });
