import { Action, type ActionOptions, type BackdropManager } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '../../../common/InterfaceEvents';

export interface TurnOffHighlightActionOptions extends ActionOptions {
  backdropManager: Pick<BackdropManager, 'stashHighlight'>;
}

/** Nothing is drawn above the backdrop any more. */
export class TurnOffHighlightAction extends Action {
  private readonly backdropManager: TurnOffHighlightActionOptions['backdropManager'];

  constructor(options: TurnOffHighlightActionOptions) {
    super(options);
    this.backdropManager = options.backdropManager;
  }

  override async run(): Promise<void> {
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false);
    this.backdropManager.stashHighlight();
  }
}
