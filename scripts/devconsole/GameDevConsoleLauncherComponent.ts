import type { DevConsole } from '@quorvane/playrig/devconsole';
import { DevConsoleLauncherComponent } from '@quorvane/playrig/devconsole';
import { component } from '@quorvane/stage';
import { service } from '#scripts/common/services';

/** Puts the console's button into a scene. The button opens the panel over the whole scene. */
@component('GameDevConsoleLauncherComponent')
export class GameDevConsoleLauncherComponent extends DevConsoleLauncherComponent {
  /** True on the board. In a room, `settingsPanel` hands over the console. */
  _fetchesConsole = false;

  override onLoad(): void {
    this._parent ??= this.node.scene!.canvas;
    if (this._fetchesConsole) this.setDevConsole(service('DevConsole') as DevConsole);
  }
}
