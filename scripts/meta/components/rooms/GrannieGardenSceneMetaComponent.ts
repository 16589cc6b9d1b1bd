import { component, type Node } from '@quorvane/stage';
import { fadeIn, RoomBehaviour } from './RoomBehaviour';

/** Night falls at the end of step 15 of the story, when step 16 comes next. */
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
