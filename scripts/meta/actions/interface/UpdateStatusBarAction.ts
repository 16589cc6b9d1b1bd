import type { StatusBarComponent } from '../../components/interface/StatusBarComponent';
import { StatusBarAction, type StatusBarActionOptions } from './StatusBarAction';

export interface UpdateStatusBarActionOptions extends StatusBarActionOptions {
  /** A locale key; without one the bar goes. */
  value?: string | null;
}

export class UpdateStatusBarAction extends StatusBarAction {
  private readonly value: string | null | undefined;

  constructor(options: UpdateStatusBarActionOptions) {
    super(options);
    this.value = options.value;
  }

  protected override async _processStatusBar(component: StatusBarComponent): Promise<void> {
    if (!this.value) {
      await component.hide(false);
      return;
    }
    await component.show(false);
    component.setValue(this.value);
  }
}
