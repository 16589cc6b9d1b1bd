import { WindowComponent } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { TechIssuesWindowLayoutComponent } from '../../windows/system/TechIssuesWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowTechIssuesWindowActionOptions extends BaseWindowActionOptions {
  userStorage: Pick<UserStorage, 'getId'>;
}

/** Says that nobody can play now. Stays visible, whatever opens above it. Nothing opens this yet. */
export class ShowTechIssuesWindowAction extends BaseWindowAction<ShowTechIssuesWindowActionOptions> {
  /** The caller's slot that pauses the game. */
  static readonly CALLER_PAUSE = Symbol('ShowTechIssuesWindowAction.CALLER_PAUSE');

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_PAUSE } = ShowTechIssuesWindowAction;
    window.events.once(WindowComponent.EVENT_SHOWN, () => this.caller?.run(CALLER_PAUSE));
    const userId = String(this.options.userStorage.getId());
    window.getLayout('content', TechIssuesWindowLayoutComponent)?.setContent({ userId });
    window.hide = async () => {};
  }
}
