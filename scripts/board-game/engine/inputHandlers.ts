import { type Input, InputHandler, type StateKey, type World } from '@quorvane/tesselix/engine';
import { BoardGameDiceMultiplierSystem } from './dice/BoardGameDiceMultiplierSystem';
import { BoardGameDiceRollSystem } from './dice/BoardGameDiceRollSystem';
import { BoardGameSkipPlayerAnimationSystem } from './movement/skipAnimation';
import { SkinsSystem } from './skins/SkinsSystem';

/** Passes inputs of one type to the rule that handles them, by setting the state that it reacts to. */
abstract class RequestInputHandler extends InputHandler {
  protected abstract readonly _type: string;
  protected abstract readonly _state: StateKey;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    if (type !== this._type) return false;
    world.setState(this._state, data);
    return true;
  }
}

export class BoardGameDiceRollInputHandler extends RequestInputHandler {
  static readonly INPUT_TYPE = 'BoardGameDiceRollInputHandler';
  protected readonly _type = BoardGameDiceRollInputHandler.INPUT_TYPE;
  protected readonly _state = BoardGameDiceRollSystem.STATE_DO_DICE_ROLL;
}

export class BoardGameDiceMultiplierChangeInputHandler extends RequestInputHandler {
  static readonly INPUT_TYPE = 'BoardGameDiceMultiplierChangeInputHandler';
  protected readonly _type = BoardGameDiceMultiplierChangeInputHandler.INPUT_TYPE;
  protected readonly _state = BoardGameDiceMultiplierSystem.STATE_CHANGE_MULTIPLIER;
}

export class BoardGameDiceMultiplierSyncInputHandler extends RequestInputHandler {
  static readonly INPUT_TYPE = 'BoardGameDiceMultiplierSyncInputHandler';
  protected readonly _type = BoardGameDiceMultiplierSyncInputHandler.INPUT_TYPE;
  protected readonly _state = BoardGameDiceMultiplierSystem.STATE_SYNC_MULTIPLIER;
}

export class BoardGameSkipPlayerAnimationToggleInputHandler extends RequestInputHandler {
  static readonly INPUT_TYPE = 'BoardGameSkipPlayerAnimationToggleInputHandler';
  protected readonly _type = BoardGameSkipPlayerAnimationToggleInputHandler.INPUT_TYPE;
  protected readonly _state = BoardGameSkipPlayerAnimationSystem.STATE_TOGGLE_SKIP_PLAYER_ANIMATION;
}

export class SkinsSystemInputHandler extends RequestInputHandler {
  static readonly INPUT_TYPE = 'SkinsSystemInputHandler';
  protected readonly _type = SkinsSystemInputHandler.INPUT_TYPE;
  protected readonly _state = SkinsSystem.STATE_DO_SYNC;
}
