import { PipelineProcessSystem, type StateKey, type SystemKey, type World } from '@quorvane/tesselix/engine';
import { BoardGameDiceMultiplierComponent } from './BoardGameDiceMultiplierComponent';
import type { BoardGameDiceMultiplierHandler } from './multiplierHandlers';

/** Lets each handler change the multiplier. */
export class BoardGameDiceMultiplierSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<BoardGameDiceMultiplierSystem> = 'BoardGameDiceMultiplierSystem';
  /** The player asks for the next multiplier. */
  static readonly STATE_CHANGE_MULTIPLIER: StateKey = 'BoardGameDiceMultiplierSystemStateChangeMultiplier';
  /** The number of throws may have changed. */
  static readonly STATE_SYNC_MULTIPLIER: StateKey = 'BoardGameDiceMultiplierSystemStateSyncMultiplier';
  /** The board must be saved and the button updated. */
  static readonly STATE_PROCESS: StateKey<{ component: BoardGameDiceMultiplierComponent }> =
    'BoardGameDiceMultiplierSystemStateProcess';

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly BoardGameDiceMultiplierHandler[],
  ) {
    super();
  }

  override process(): boolean {
    const component = this._world.getComponent(BoardGameDiceMultiplierComponent.KEY);
    if (!component) return false;
    const changes = this._handlers.map((handler) => handler.handle(this._world, component));
    if (!changes.includes(true)) return false;
    this._world.setState(BoardGameDiceMultiplierSystem.STATE_PROCESS, { component });
    return true;
  }
}
