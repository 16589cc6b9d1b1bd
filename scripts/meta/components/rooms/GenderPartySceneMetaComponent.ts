import { component, type Node } from '@quorvane/stage';
import { fadeIn, play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

/** Night falls at the end of step 14 of the story, when step 15 comes next. */
const DARK_FROM = 15;

@component('GenderPartySceneMetaComponent', { menu: 'Ruzid/Common/Rooms/GenderPartySceneMetaComponent' })
export class GenderPartySceneMetaComponent extends RoomBehaviour {
  _bombsNode: Node | null = null;
  _darkNode: Node | null = null;

  override onLoad(): void {
    this._updateState();
    this.updateOnRoomChange();
  }

  startBombs(): void {
    play(skeletonUnder(this._bombsNode), 'start', 'idle', 'end', '');
  }

  startDarkness(): void {
    fadeIn(this._darkNode, 0.5, 120);
  }

  override _updateState(): void {
    if (this._darkNode) this._darkNode.active = this.nextStep >= DARK_FROM;
  }
}
