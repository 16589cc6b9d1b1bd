import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { EventGame } from '../../modules/events/EventGame';
import { closeOnTouch } from './closeOnTouch';

/** Tells the player from which level on he can play an event. */
@component('UnavailableLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/UnavailableLayoutComponent' })
export class UnavailableLayoutComponent extends WindowLayoutComponent {
  _continue: Button | null = null;
  takeLevel: LocalisedLabel | null = null;
  /** The same words in another layer. */
  takeLevelBg: LocalisedLabel | null = null;

  override setContent({ config }: Pick<EventGame, 'config'>): void {
    for (const label of [this.takeLevel, this.takeLevelBg])
      label?.setString('eventWindowLevelLockedText', [config.requiredUserLevel]);
    closeOnTouch(this, this._continue);
  }
}
