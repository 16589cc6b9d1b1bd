import { Action, type ActionOptions } from '@quorvane/playrig';
import type { VisibleComponent } from '../../components/interface/VisibleComponent';

export interface ToggleVisibleActionOptions extends ActionOptions {
  componentResolver: { resolve(): Pick<VisibleComponent, 'show' | 'hide'> };
  animate?: boolean;
  /** True shows. */
  value?: boolean;
}

export class ToggleVisibleAction extends Action {
  static readonly CALLER_DONE = 'done';

  private readonly options: ToggleVisibleActionOptions;

  constructor(options: ToggleVisibleActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { componentResolver, animate = false, value } = this.options;
    const component = componentResolver.resolve();
    await (value ? component.show(animate) : component.hide(animate));
    await this.caller?.run(ToggleVisibleAction.CALLER_DONE);
  }
}
