import { component, type Node } from '@quorvane/stage';
import { play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

@component('AmusementParkSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/AmusementParkSceneMetaComponent' })
export class AmusementParkSceneMetaComponent extends RoomBehaviour {
  /** The sky behind the park, with the fireworks. */
  _bgNode: Node | null = null;

  startFireworks(): void {
    play(skeletonUnder(this._bgNode), 'animation', '');
  }
}
