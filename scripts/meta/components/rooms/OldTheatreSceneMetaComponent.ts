import { component, type Node } from '@quorvane/stage';
import { cover, fadeOut, play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

const FADE = 0.333;

@component('OldTheatreSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/OldTheatreSceneMetaComponent' })
export class OldTheatreSceneMetaComponent extends RoomBehaviour {
  /** Darkens the whole theatre. */
  _coldMask: Node | null = null;
  _diegoNode: Node | null = null;

  override onLoad(): void {
    this.updateOnViewLoaded(this._diegoNode);
  }

  diegoFallStart(): void {
    play(skeletonUnder(this._diegoNode), 'theaterStart', 'theaterIdle');
  }
  diegoHide(): void {
    fadeOut(this._diegoNode, FADE);
  }
  blackout(on: boolean): void {
    cover(this._coldMask, on, FADE);
  }

  override _updateState(): void {
    // Diego falls in step 19 of the story, and step 20 hides him.
    if (this.isNextStep(20)) play(skeletonUnder(this._diegoNode), 'theaterIdle');
  }
}
