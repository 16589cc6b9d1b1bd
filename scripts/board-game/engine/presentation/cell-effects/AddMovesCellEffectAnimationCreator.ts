import type { World } from '@quorvane/tesselix/engine';
import { type Animation, DummyAnimation, FunctionAnimation, GroupAnimation } from '@quorvane/tesselix/view';
import { AudioEffectsHelper } from '#scripts/merge-game/presentation/toolkit/sounds';
import { type BoardGameCellEffect, effectOf } from '../../cell-effects/effects';
import { cellUnder } from '../../graph/links';
import type { MovesComponent } from '../../movement/MovesComponent';
import type { CellEffectAnimationCreator, EffectOutcome } from './BoardGameCellEffectAnimationBuilder';
import { cellSpineOf, currentMove } from './readHop';

/** Sends the player's piece on, or back. So far, all cells with this effect send it back: hence the sound. */
export class AddMovesCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(private readonly _world: World) {}

  create(_effect: BoardGameCellEffect, outcome: EffectOutcome): Animation {
    const player = currentMove(this._world)?.entity;
    const cell = cellUnder(player);
    const effect = effectOf(cell, 'addMoves');
    if (!player || !effect) return new DummyAnimation();
    const { component, moves } = effect.options;
    const addMoves = (): void => {
      const counter = player.getEnabledComponent<MovesComponent>(component);
      if (counter) counter.moves += moves;
      // Saves the steps and marks the effect as done, or a game closed here would move the piece twice.
      outcome.settle();
    };
    const flash = (): unknown => cellSpineOf(cell)?.setAnimation(0, 'violetAnimation');
    return new GroupAnimation([
      new FunctionAnimation(flash),
      AudioEffectsHelper.create('moveBack'),
      new FunctionAnimation(addMoves),
    ]);
  }
}
