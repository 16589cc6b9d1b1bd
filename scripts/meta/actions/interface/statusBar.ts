// Actions on the status bar of the sign-in screen.

import { Action, type ActionOptions } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import type { StatusBarComponent } from '../../components/interface/StatusBarComponent';

export interface StatusBarActionOptions extends ActionOptions {
  componentResolver: { resolve(): StatusBarComponent };
}

export abstract class StatusBarAction extends Action {
  private readonly componentResolver: StatusBarActionOptions['componentResolver'];

  constructor(options: StatusBarActionOptions) {
    super(options);
    this.componentResolver = options.componentResolver;
  }

  protected abstract _processStatusBar(component: StatusBarComponent): Promise<unknown>;

  override async run(): Promise<void> {
    await this._processStatusBar(this.componentResolver.resolve());
  }
}

export interface UpdateStatusBarActionOptions extends StatusBarActionOptions {
  /** If omitted, the bar is hidden. */
  value?: TextKey | null;
}

export class UpdateStatusBarAction extends StatusBarAction {
  private readonly value: TextKey | null | undefined;

  constructor(options: UpdateStatusBarActionOptions) {
    super(options);
    this.value = options.value;
  }

  protected override async _processStatusBar(component: StatusBarComponent): Promise<void> {
    // `false`: without a fade.
    if (!this.value) {
      await component.hide(false);
      return;
    }
    await component.show(false);
    component.setValue(this.value);
  }
}
