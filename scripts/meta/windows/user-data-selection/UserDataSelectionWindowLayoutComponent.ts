import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { MergeOption } from '#scripts/user/handlers/MergeUserManagerHandler';

const WIDTH_FOR_THREE = 1380;

/** The saved games from which the player keeps one. */
@component('UserDataSelectionWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/UserDataSelection/UserDataSelectionWindowLayoutComponent',
})
export class UserDataSelectionWindowLayoutComponent extends WindowLayoutComponent {
  _optionsRoot: Node | null = null;

  override setContent({ options }: { options: readonly MergeOption[] }): void {
    const { card } = this.getOptions() as { card?: LayoutOptions };
    if (!card || !this._optionsRoot) return;
    if (options.length > 2 && this.window) this.window.node.width = WIDTH_FOR_THREE;
    for (const option of options) this._instantiateLayout(this._optionsRoot, card, option);
  }
}
