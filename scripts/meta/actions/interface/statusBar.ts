// Actions on the status bar of the sign-in screen.

import { Action, type ActionOptions } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import type { StatusBarComponent } from '../../components/interface/StatusBarComponent';

export interface StatusBarActionOptions extends ActionOptions {
  componentResolver: { resolve(): StatusBarComponent };
}

export abstract class StatusBarAction<
  Options extends StatusBarActionOptions = StatusBarActionOptions,
> extends Action<Options> {
  protected abstract _processStatusBar(component: StatusBarComponent): Promise<unknown>;

  override async run(): Promise<void> {
    await this._processStatusBar(this.options.componentResolver.resolve());
  }
}

export interface UpdateStatusBarActionOptions extends StatusBarActionOptions {
  /** If omitted, the bar is hidden. */
  value?: TextKey | null;
}

export class UpdateStatusBarAction extends StatusBarAction<UpdateStatusBarActionOptions> {
  protected override async _processStatusBar(component: StatusBarComponent): Promise<void> {
    // `false`: without a fade.
    if (!this.options.value) {
      await component.hide(false);
      return;
    }
    await component.show(false);
    component.setValue(this.options.value);
  }
}
