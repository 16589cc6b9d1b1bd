import { Action, type ActionOptions } from '@quorvane/playrig';
import { director } from '@quorvane/stage';

export interface PauseDirectorActionOptions extends ActionOptions {
  pause?: boolean;
}

/** Everything that moves by itself stops; touches and drawing go on. */
export class PauseDirectorAction extends Action {
  private readonly pause: boolean;

  constructor(options: PauseDirectorActionOptions) {
    super(options);
    this.pause = options.pause ?? false;
  }

  override async run(): Promise<void> {
    if (this.pause) director.pause();
    else director.resume();
  }
}
