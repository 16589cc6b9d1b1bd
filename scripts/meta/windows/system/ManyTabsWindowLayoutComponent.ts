import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '../../../common/LocalisedLabel';

/** The game runs somewhere else, too. */
@component('ManyTabsWindowLayoutComponent')
export class ManyTabsWindowLayoutComponent extends WindowLayoutComponent {
  _textLabel: LocalisedLabel | null = null;

  override setContent({ textKey }: { textKey: TextKey }): void {
    this._textLabel?.setString(textKey);
  }
}
