import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { AuthEntry } from '#scripts/legacy/components/saved-data/SavedData';

/** Shows the accounts that can be linked or unlinked. */
@component('LinkAccountLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/LinkAccountLayoutComponent',
})
export class LinkAccountLayoutComponent extends WindowLayoutComponent {
  _optionsRoot: Node | null = null;
  /** Shown when there are no accounts. */
  _needAccess: Node | null = null;

  override setContent({ options }: { options: readonly AuthEntry[] }): void {
    const { button } = this.getOptions() as { button?: LayoutOptions };
    if (this._needAccess) this._needAccess.active = options.length === 0;
    if (!button || !this._optionsRoot) return;
    for (const option of options) this._instantiateLayout(this._optionsRoot, button, option);
  }
}
