import { ButtonControlComponent, type ControlOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

export interface LanguageOption {
  locale: string;
  /** "unavailable" is for a language without texts. Its button does nothing. */
  style: 'default' | 'selected' | 'unavailable';
}

/** A button for each language. A tap emits an event on the window, whose name is the locale. */
@component('SelectLanguageWindowLayoutComponent')
export class SelectLanguageWindowLayoutComponent extends WindowLayoutComponent {
  override setContent({ locales }: { locales: readonly LanguageOption[] }): void {
    const { controls } = this.getOptions() as { controls?: { languageButton?: ControlOptions } };
    if (!controls?.languageButton) return;
    for (const { locale, style } of locales) {
      const label = ['raw', nameOf(locale)];
      const events: ControlOptions['events'] = style === 'unavailable' ? {} : { click: locale };
      const button = this._instantiateControl(this.node, {
        ...controls.languageButton,
        events,
        label,
        style,
      });
      if (button instanceof ButtonControlComponent) button.icon = locale;
    }
  }
}

/** Returns a language's name in that language. */
function nameOf(locale: string): string {
  const name = new Intl.DisplayNames([locale], { type: 'language' }).of(locale) ?? locale;
  return name.charAt(0).toLocaleUpperCase(locale) + name.slice(1);
}
