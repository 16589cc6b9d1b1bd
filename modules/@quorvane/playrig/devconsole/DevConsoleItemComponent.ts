import { Component, component, Label } from '@quorvane/stage';
import { I18NLabel } from '../i18n';

/** A row of the menu. With an `I18NLabel` its title is translated. */
@component('DevConsoleItemComponent', { requires: [Label], menu: 'Playrig/DevConsole/Item' })
export class DevConsoleItemComponent extends Component {
  setTitle(text: string): void {
    const translated = this.getComponent(I18NLabel);
    if (translated) translated.string = text;
    else this.getComponent(Label)!.string = text.charAt(0).toUpperCase() + text.slice(1);
  }
}
