// Actions that pause or restart the game, or change its window mode.

import { type ScreenManager, ScreenWindowMode } from '@quorvane/hostlink';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, system } from '@quorvane/stage';

export interface PauseDirectorActionOptions extends ActionOptions {
  pause?: boolean;
}

/** Pauses or resumes the game. Input and drawing go on meanwhile. */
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

export interface FullscreenActionOptions extends ActionOptions {
  show: boolean;
  screenManager: Pick<ScreenManager, 'setWindowMode'>;
}

/** Switches to full screen or to a window. Does nothing where that isn't possible. Not used yet. */
export class FullscreenAction extends Action<FullscreenActionOptions> {
  override async run(): Promise<void> {
    const { show, screenManager } = this.options;
    const mode = show ? ScreenWindowMode.FULLSCREEN : ScreenWindowMode.WINDOWED;
    screenManager
      .setWindowMode(mode)
      .catch((reason: unknown) => console.warn('Cannot change the window mode:', reason));
  }
}

/** Restarts the page or the app. */
export class RestartGameAction extends Action {
  override async run(): Promise<void> {
    system.restart();
  }
}

export class ExitGameAction extends Action {
  override async run(): Promise<void> {
    // Nothing goes on in the game until the page has closed.
    director.pause();
    system.exit();
  }
}
