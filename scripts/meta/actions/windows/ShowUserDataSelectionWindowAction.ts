import { ControlComponent, WindowComponent } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import type { MergeOption } from '#scripts/user/handlers/MergeUserManagerHandler';
import { UserDataSelectionOptionCardComponent } from '../../windows/user-data-selection/UserDataSelectionOptionCardComponent';
import { UserDataSelectionWindowLayoutComponent } from '../../windows/user-data-selection/UserDataSelectionWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';
import { liftWindow } from './liftWindow';

export interface ShowUserDataSelectionWindowActionOptions extends BaseWindowActionOptions {
  mergeData: readonly MergeOption[];
}

/** Seconds until the buttons appear: the window comes by itself, perhaps while the player is tapping. */
const READING_TIME = 1.5;

/** Lets a player with several saved games choose the one to keep. */
export class ShowUserDataSelectionWindowAction extends BaseWindowAction<ShowUserDataSelectionWindowActionOptions> {
  static readonly CALLER_SELECT_USER_DATA = Symbol(
    'ShowUserDataSelectionWindowAction.CALLER_SELECT_USER_DATA',
  );
  static readonly CALLER_MOVE_NODE_TO_TOP = Symbol(
    'ShowUserDataSelectionWindowAction.CALLER_MOVE_NODE_TO_TOP',
  );

  private isChosen = false;

  /** Waits for the texts, as the backend may answer before they are there. */
  override async run(): Promise<unknown> {
    await service('languageHelper').settled();
    return super.run();
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { events } = window;
    events.once(WindowComponent.EVENT_SHOWN, () => this.lift(window, true));
    events.once(WindowComponent.EVENT_HIDDEN, () => this.lift(window, false));
    events.on(UserDataSelectionOptionCardComponent.EVENT_SELECT_USER_DATA, (id: string) =>
      this.choose(window, id),
    );
    const showButtons = (): void => {
      for (const button of window.getComponentsInChildren(ControlComponent)) button.setActive(true);
    };
    // Another window may have to go before this one appears.
    events.once(WindowComponent.EVENT_SHOW, () => window.scheduleOnce(showButtons, READING_TIME));
    const content = window.getLayout('content', UserDataSelectionWindowLayoutComponent);
    content?.setContent({ options: this.options.mergeData });
  }

  /** Accepts one choice only, as a second would replace it. After a failure the player may try again. */
  private async choose(window: WindowComponent, id: string): Promise<void> {
    if (this.isChosen) return;
    this.isChosen = true;
    try {
      await this.caller?.run(ShowUserDataSelectionWindowAction.CALLER_SELECT_USER_DATA, { id });
    } catch (error) {
      this.isChosen = false;
      throw error;
    }
    await this.closeWindow(window);
  }

  private lift(window: WindowComponent, isOn: boolean): Promise<void> {
    return liftWindow(window, isOn, this.caller, ShowUserDataSelectionWindowAction.CALLER_MOVE_NODE_TO_TOP);
  }
}
