import {
  DevConsoleComponent,
  type DevConsoleItem,
  DevConsoleItemComponent,
} from '@quorvane/playrig/devconsole';
import { component, type Vec2 } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { wordsFor } from './words';

/** The console's panel. `DevConsoleState` holds it while it is open, so that others can hide it. */
@component('ExtendedDevConsoleComponent')
export class ExtendedDevConsoleComponent extends DevConsoleComponent {
  override show(path?: string): Promise<void> {
    service('DevConsoleState').component = this;
    return super.show(path);
  }

  override async hide(): Promise<void> {
    await super.hide();
    if (this.isValid) this.node.destroy();
  }

  override onDestroy(): void {
    super.onDestroy();
    const state = service('DevConsoleState');
    if (state.component === this) state.component = null;
  }

  override showEditbox(placeholder = ''): Promise<string> {
    return super.showEditbox(placeholder && wordsFor(placeholder));
  }

  /** The middle of the screen: the panel's anchor is in its own middle. */
  protected override _placeIn(): Vec2 {
    return { x: 0, y: 0 };
  }

  /** Leaves out the " >" of submenus, as titles can be text keys, which `setTitle` has yet to look up. */
  protected override _titleOf({ title = '' }: DevConsoleItem): string {
    return title;
  }

  /** Logs errors. Cancelling throws undefined, which needs no message. */
  protected override async _execute(item: DevConsoleItem): Promise<void> {
    try {
      await super._execute(item);
    } catch (error) {
      if (error !== undefined) console.warn(error instanceof Error ? error.message : error);
    }
  }
}

@component('ExtendedDevConsoleItemComponent')
export class ExtendedDevConsoleItemComponent extends DevConsoleItemComponent {
  override setTitle(text: string): void {
    super.setTitle(text && wordsFor(text));
  }
}
