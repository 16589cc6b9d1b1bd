import { WindowComponent } from '@quorvane/playrig';
import { system } from '@quorvane/stage';
import { ManyTabsWindowLayoutComponent } from '../../windows/system/ManyTabsWindowLayoutComponent';
import { BaseWindowAction } from './BaseWindowAction';
import { liftWindow } from './liftWindow';

/** Says that the game also runs somewhere else, and pauses it until the player wants to go on here. */
export class ShowManyTabsWindowAction extends BaseWindowAction {
  static readonly CALLER_MOVE_NODE_TO_TOP = Symbol('ShowManyTabsWindowAction.CALLER_MOVE_NODE_TO_TOP');
  /** The caller's slot that pauses the game. */
  static readonly CALLER_PAUSE = Symbol('ShowManyTabsWindowAction.CALLER_PAUSE');
  static readonly CALLER_RESTART = Symbol('ShowManyTabsWindowAction.CALLER_RESTART');
  static readonly EVENT_RESTART = 'restart';

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_PAUSE, CALLER_RESTART, EVENT_RESTART } = ShowManyTabsWindowAction;
    window.events.once(WindowComponent.EVENT_SHOWN, async () => {
      // Another window that is just opening will stay invisible in the paused game, but take touches.
      await this.lift(window, true);
      await this.caller?.run(CALLER_PAUSE);
    });
    window.events.once(WindowComponent.EVENT_HIDDEN, () => this.lift(window, false));
    window.events.once(EVENT_RESTART, () => this.caller?.run(CALLER_RESTART));
    const textKey = system.isNative ? 'manyDevicesText' : 'manyTabsText';
    window.getLayout('content', ManyTabsWindowLayoutComponent)?.setContent({ textKey });
  }

  private lift(window: WindowComponent, isOn: boolean): Promise<void> {
    return liftWindow(window, isOn, this.caller, ShowManyTabsWindowAction.CALLER_MOVE_NODE_TO_TOP);
  }
}
