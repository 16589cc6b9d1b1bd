import { Action, type ActionOptions } from '@quorvane/playrig';
import { Input, type InputData, type InputType } from '@quorvane/tesselix/engine';

export interface MergeGameInputActionOptions extends ActionOptions {
  mergeGameManager: {
    getCurrentGame(): { input(input: Input, force?: boolean): unknown } | null | undefined;
  };
  inputType: InputType;
  data?: InputData;
  /** Accepts the input even while something plays on the board. */
  force?: boolean;
}

/** Sends the running board an input, as if the player had made it. */
export class MergeGameInputAction extends Action<MergeGameInputActionOptions> {
  override async run(): Promise<void> {
    const { mergeGameManager, inputType, data, force = false } = this.options;
    mergeGameManager.getCurrentGame()?.input(new Input({ type: inputType, data }), force);
  }
}
