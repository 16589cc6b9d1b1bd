import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';

export interface BlockUserInputActionOptions extends ActionOptions {
  block: boolean;
}

/** Takes touches from the scene, or gives them back. */
export class BlockUserInputAction extends Action {
  private readonly options: BlockUserInputActionOptions;

  constructor(options: BlockUserInputActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, this.options.block);
  }
}
