import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

/** Says that the game is also running somewhere else. */
@component('ManyTabsWindowLayoutComponent')
export class ManyTabsWindowLayoutComponent extends WindowLayoutComponent {
  _textLabel: LocalisedLabel | null = null;

  override setContent({ textKey }: { textKey: TextKey }): void {
    this._textLabel?.setString(textKey);
  }
}
