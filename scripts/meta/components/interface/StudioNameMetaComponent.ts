import { Component, component, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';

/** Shows the name that the player has given the studio. Not used yet. */
@component('StudioNameMetaComponent', { menu: 'Ruzid/Common/Components/StudioNameMetaComponent' })
export class StudioNameMetaComponent extends Component {
  _studioName: LocalisedLabel | null = null;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.STUDIO_NAME, this.updateState, this);
    this.updateState();
  }

  updateState(): void {
    // Blank until the player has chosen a name.
    showRaw(this._studioName, service('userStorage').getParam<string>('studioName') || ' ');
  }
}
