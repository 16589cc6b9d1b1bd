import type { StateKey } from '@quorvane/tesselix/engine';
import type { GameActionBuilder, GameActionEntry } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { AsyncAnimationBuilder } from '../../presentation/wrappers/AsyncAnimationBuilder';
import { StopActionDecoratorActionBuilder } from '../../presentation/wrappers/StopActionDecoratorActionBuilder';
import { SoundDecoratorActionBuilder } from '../../presentation/wrappers/withSound';

export type Stage = GameActionEntry[];

/** When this is there, that shows it. */
export const on = (state: StateKey, builder: GameActionBuilder): GameActionEntry => ({ state, builder });

/** Nobody waits for its end. */
export const inPassing = (builder: GameActionBuilder) => new AsyncAnimationBuilder(builder);

/** A flight of the item that is under way ends first. */
export const instead = (builder: GameActionBuilder) => new StopActionDecoratorActionBuilder(builder);

export const withSound = (builder: GameActionBuilder, sound: EffectName) =>
  new SoundDecoratorActionBuilder(builder, { sound });
