import type { ScreenManager } from '@quorvane/hostlink';
import { WindowComponent } from '@quorvane/playrig';
import { reportError, system } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { StudioNameWindowLayoutComponent } from '../../../windows/player/StudioNameWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface ShowStudioNameWindowActionOptions extends BaseWindowActionOptions {
  userStorage: Pick<UserStorage, 'getParam'>;
  languageHelper: Pick<LanguageHelper, 'get'>;
  screenManager: Pick<ScreenManager, 'isAvailable' | 'isFullScreenWindowMode' | 'toggleFullScreenWindowMode'>;
  /** The param of the player's record that holds the name. */
  studioNameKey: string;
  /** Text key of the default name. */
  placeHolderKey: TextKey;
}

const LENGTH = { min: 2, max: 20 };

/** Lets the player name the studio. */
export class ShowStudioNameWindowAction extends BaseWindowAction<ShowStudioNameWindowActionOptions> {
  static readonly CALLER_SET_NAME = Symbol('ShowStudioNameWindowAction.CALLER_SET_NAME');
  static readonly CALLER_ON_ERROR = Symbol('ShowStudioNameWindowAction.CALLER_ON_ERROR');

  protected override _configureWindow(window: WindowComponent): void {
    const { userStorage, languageHelper, studioNameKey, placeHolderKey } = this.options;
    const layout = window.getLayout('content', StudioNameWindowLayoutComponent);
    if (!layout) return;
    const studioName = userStorage.getParam<string>(studioNameKey) ?? '';
    const placeholder = languageHelper.get(placeHolderKey);
    window.events.on(
      'changeName',
      onePress(() => this.submitName(window, layout)),
    );
    this.leaveFullScreen(window).catch(reportError);
    // The studio gets a name even if the player just closes the window.
    if (!studioName) this.setName(placeholder).catch(reportError);
    layout.setContent({ studioName, placeholder });
  }

  private async submitName(window: WindowComponent, layout: StudioNameWindowLayoutComponent): Promise<void> {
    const name = layout.getNameFieldValue();
    if (isValidName(name)) {
      await this.setName(name);
      await this.closeWindow(window);
      return;
    }
    layout.showError().catch(reportError);
    await this.caller?.run(ShowStudioNameWindowAction.CALLER_ON_ERROR, this.reportOf('invalidName', name));
  }

  private async setName(studioName: string): Promise<void> {
    const report = this.reportOf('studioNameEntered', studioName);
    await this.caller?.run(ShowStudioNameWindowAction.CALLER_SET_NAME, { studioName, ...report });
  }

  private reportOf(action: string, studioName: string): object {
    const windowType = this._window.key;
    return { eventName: 'game:window', eventData: { type: 'action', action, studioName, windowType } };
  }

  /** Browsers show no keyboard on a page that fills the screen. */
  private async leaveFullScreen(window: WindowComponent): Promise<void> {
    const { screenManager } = this.options;
    if (system.isNative || !screenManager.isAvailable()) return;
    if (!(await screenManager.isFullScreenWindowMode())) return;
    await screenManager.toggleFullScreenWindowMode();
    const fillAgain = (): Promise<unknown> => screenManager.toggleFullScreenWindowMode();
    if (window.isValid) window.events.once(WindowComponent.EVENT_DESTROY, fillAgain);
    else await fillAgain();
  }
}

function isValidName(name: string): boolean {
  const { length } = name.trim();
  return length >= LENGTH.min && length <= LENGTH.max && !name.includes('"');
}
