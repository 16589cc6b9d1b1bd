import { type ScreenManager, ScreenWindowMode } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';

export interface FullscreenActionOptions extends ActionOptions {
  show: boolean;
  screenManager: Pick<ScreenManager, 'setWindowMode'>;
}

/** Full screen or a window. Where that can't be changed, all stays as it is. */
export class FullscreenAction extends Action {
  private readonly options: FullscreenActionOptions;

  constructor(options: FullscreenActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { show, screenManager } = this.options;
    const mode = show ? ScreenWindowMode.FULLSCREEN : ScreenWindowMode.WINDOWED;
    screenManager
      .setWindowMode(mode)
      .catch((reason: unknown) => console.warn('Same screen as before:', reason));
  }
}
