import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component } from '@quorvane/stage';
import { closeOnTouch } from './closeOnTouch';

/** A page that a tap anywhere closes. */
@component('InfoLayoutComponent', { menu: 'Ruzid/Common/Windows/Layouts/InfoLayoutComponent' })
export class InfoLayoutComponent extends WindowLayoutComponent {
  _background: Button | null = null;

  override onLoad(): void {
    closeOnTouch(this, this._background);
  }
}
