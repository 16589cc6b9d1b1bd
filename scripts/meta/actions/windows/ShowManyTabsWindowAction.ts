import { WindowComponent } from '@quorvane/playrig';
import { system } from '@quorvane/stage';
import { ManyTabsWindowLayoutComponent } from '../../windows/system/ManyTabsWindowLayoutComponent';
import { BaseWindowAction } from './BaseWindowAction';

/** Says that the game also runs somewhere else, and pauses it until the player wants to go on here. */
export class ShowManyTabsWindowAction extends BaseWindowAction {
  /** The caller's slot that pauses the game. */
  static readonly CALLER_PAUSE = Symbol('ShowManyTabsWindowAction.CALLER_PAUSE');
  static readonly CALLER_RESTART = Symbol('ShowManyTabsWindowAction.CALLER_RESTART');
  static readonly EVENT_RESTART = 'restart';

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_PAUSE, CALLER_RESTART, EVENT_RESTART } = ShowManyTabsWindowAction;
    window.events.once(WindowComponent.EVENT_SHOWN, () => this.caller?.run(CALLER_PAUSE));
    window.events.once(EVENT_RESTART, () => this.caller?.run(CALLER_RESTART));
    const textKey = system.isNative ? 'manyDevicesText' : 'manyTabsText';
    window.getLayout('content', ManyTabsWindowLayoutComponent)?.setContent({ textKey });
  }
}
