import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '../../../common/LocalisedLabel';
import { VisibleComponent } from './VisibleComponent';

/** Tells the player what goes on. */
@component('StatusBarComponent', { menu: 'Ruzid/Interface/StatusBarComponent' })
export class StatusBarComponent extends VisibleComponent {
  _translator: LocalisedLabel | null = null;

  /** A locale key. */
  setValue(key: string): void {
    this._translator?.setString(key);
  }
}
