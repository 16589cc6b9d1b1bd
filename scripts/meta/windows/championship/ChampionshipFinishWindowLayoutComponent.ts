import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';

/** Shows a message about the end of the championship. */
@component('ChampionshipFinishWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Championship/ChampionshipFinishWindowLayoutComponent',
})
export class ChampionshipFinishWindowLayoutComponent extends WindowLayoutComponent {
  _messageLabel: LocalisedLabel | null = null;

  setMessage(text: string): void {
    showRaw(this._messageLabel, text);
  }
}
