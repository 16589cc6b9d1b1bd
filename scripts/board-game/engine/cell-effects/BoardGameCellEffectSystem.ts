import { PipelineProcessSystem, type StateKey, type SystemKey, type World } from '@quorvane/tesselix/engine';
import { CellLinkComponent } from '../graph/links';
import { BoardGameMovePlayerSystem } from '../movement/BoardGameMovePlayerSystem';
import type { MoveRecord } from '../movement/MovesComponent';
import { BoardGameCellEffect, BoardGameCellEffectComponent, BoardGameCellEffectsComponent } from './effects';

/** Collects the effects of the reached cell and announces them one at a time. */
export class BoardGameCellEffectSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<BoardGameCellEffectSystem> = 'BoardGameCellEffectSystem';
  /** The effect must be shown and applied. */
  static readonly STATE_PROCESS: StateKey<{ effect: BoardGameCellEffect }> =
    'BoardGameCellEffectSystemStateProcess';
  /** All effects of the cell have been applied. */
  static readonly STATE_PROCESS_END: StateKey = 'BoardGameCellEffectSystemStateProcessEnd';

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const move = this._world.getState(BoardGameMovePlayerSystem.STATE_PROCESS)?.data;
    const pending = this._world.getComponent(BoardGameCellEffectsComponent.KEY);
    if (!move || !pending) return false;
    if (!pending.hasEffects()) {
      this._gather(move, pending);
      if (!pending.hasEffects()) this._end(move);
      return true;
    }
    const effect = pending.getEffects().find(({ isApplied }) => !isApplied);
    if (effect) {
      // Reports no change, so that the rules pause until the player has seen the effect.
      this._world.setState(BoardGameCellEffectSystem.STATE_PROCESS, { effect });
      return false;
    }
    pending.clear();
    this._end(move);
    return true;
  }

  private _gather({ entity, component }: MoveRecord, pending: BoardGameCellEffectsComponent): void {
    const cell = entity.getEnabledComponentByClass(CellLinkComponent)?.cell;
    for (const effect of cell?.getEnabledComponentsByClass(BoardGameCellEffectComponent) ?? []) {
      if (effect.appliesTo(component.isLastStep)) pending.addEffect(new BoardGameCellEffect(effect.type));
    }
  }

  private _end({ component }: MoveRecord): void {
    component.status = 'processed';
    this._world.setState(BoardGameCellEffectSystem.STATE_PROCESS_END);
  }
}
