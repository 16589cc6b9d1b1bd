import { component } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { VisibleComponent } from './VisibleComponent';

/** Tells the player on the sign-in screen what is happening or what to do. */
@component('StatusBarComponent', { menu: 'Ruzid/Interface/StatusBarComponent' })
export class StatusBarComponent extends VisibleComponent {
  _translator: LocalisedLabel | null = null;

  setValue(key: TextKey): void {
    this._translator?.setString(key);
  }
}
