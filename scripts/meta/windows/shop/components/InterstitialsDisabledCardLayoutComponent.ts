import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { LabelText, LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { config } from '#scripts/configs/config';

interface Options extends LayoutOptions {
  /** By build platform; "default" is for all others. `asteriskKey` is the text of the footnote. */
  byPlatform?: Readonly<Record<string, { textKey?: LabelText; asteriskKey?: LabelText } | undefined>>;
}

/** Says that after any purchase with real money, no ads open by themselves for some time. */
@component('InterstitialsDisabledCardLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/InterstitialsDisabledCardLayoutComponent',
})
export class InterstitialsDisabledCardLayoutComponent extends WindowLayoutComponent {
  _textLabel: LocalisedLabel | null = null;
  _asteriskLabel: LocalisedLabel | null = null;

  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { byPlatform = {} } = options;
    const { textKey, asteriskKey } = byPlatform[config.currentPlatform] ?? byPlatform['default'] ?? {};
    if (textKey) this._textLabel?.setStringFromConfig(textKey);
    if (asteriskKey) this._asteriskLabel?.setStringFromConfig(asteriskKey);
  }
}
