import {
  type Input,
  InputHandler,
  type InputType,
  type StateKey,
  type World,
} from '@quorvane/tesselix/engine';

/** Marks the last run of the rules before the player leaves the board. */
export class ExitGameInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'exitFromGame';
  static readonly STATE_EXIT_GAME: StateKey<null> = 'exitFromGame';

  override handle({ type }: Input, _previous: Input | null, world: World): boolean {
    if (type === ExitGameInputHandler.INPUT_TYPE) world.setState(ExitGameInputHandler.STATE_EXIT_GAME);
    return false;
  }
}
