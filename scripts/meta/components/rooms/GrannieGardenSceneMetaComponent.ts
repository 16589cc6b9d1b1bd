import { component, type Node } from '@quorvane/stage';
import { fadeIn, RoomBehaviour } from './RoomBehaviour';

const DARK_FROM = 16;

@component('GrannieGardenSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/GrannieGardenSceneMetaComponent' })
export class GrannieGardenSceneMetaComponent extends RoomBehaviour {
  _darkNode: Node | null = null;

  override onLoad(): void {
    this._updateState();
    this.updateOnRoomChange();
  }

  startDarkness(): void {
    fadeIn(this._darkNode, 0.5, 120);
  }

  override _updateState(): void {
    if (this._darkNode) this._darkNode.active = this.nextStep >= DARK_FROM;
  }
}
