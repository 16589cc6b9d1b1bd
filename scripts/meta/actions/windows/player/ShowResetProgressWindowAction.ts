import type { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { ResetProgressWindowLayoutComponent } from '../../../windows/player/ResetProgressWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

export interface ShowResetProgressWindowActionOptions extends BaseWindowActionOptions {
  userStorage: Pick<UserStorage, 'delete'>;
  /** After the deletion, shows a button that closes the game. */
  showCloseGameButton?: boolean;
}

/** Seconds from the deletion until the game is paused, in which the last message appears. */
const PAUSE_DELAY = 0.1;

/** Deletes the player's saved game after he has typed a code. */
export class ShowResetProgressWindowAction extends BaseWindowAction<ShowResetProgressWindowActionOptions> {
  /** The caller's slot that pauses the game. */
  static readonly CALLER_PAUSE_DIRECTOR = Symbol('ShowResetProgressWindowAction.CALLER_PAUSE_DIRECTOR');
  static readonly CALLER_CLOSE_GAME = Symbol('ShowResetProgressWindowAction.CALLER_CLOSE_GAME');
  static readonly CALLER_PLAY_SOUND = Symbol('ShowResetProgressWindowAction.CALLER_PLAY_SOUND');

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', ResetProgressWindowLayoutComponent);
    if (!layout) return;
    window.events.once('confirm', () => {
      layout.onConfirm();
      return this.click();
    });
    window.events.once('reset', () => this.delete(window, layout));
    window.events.once('closeGame', () => this.caller?.run(ShowResetProgressWindowAction.CALLER_CLOSE_GAME));
    const code = String(Math.floor(10000 + Math.random() * 90000));
    layout.setContent({ code, character: window.getLayout('character') });
  }

  private async delete(window: WindowComponent, layout: ResetProgressWindowLayoutComponent): Promise<void> {
    await this.click();
    const lock = (isLocked: boolean): void => {
      window.setButtonCloseActive(!isLocked);
      globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, isLocked);
      layout.setCloseOnClick(!isLocked);
    };
    lock(true);
    try {
      await this.options.userStorage.delete();
    } catch (error) {
      console.error('The game could not be deleted:', error);
      layout.onResetError();
      lock(false);
      return;
    }
    layout.onReset(this.options.showCloseGameButton);
    layout.scheduleOnce(
      () => this.caller?.run(ShowResetProgressWindowAction.CALLER_PAUSE_DIRECTOR),
      PAUSE_DELAY,
    );
  }

  private async click(): Promise<void> {
    await this.caller?.run(ShowResetProgressWindowAction.CALLER_PLAY_SOUND, { soundName: 'buttonClick' });
  }
}
