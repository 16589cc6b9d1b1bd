import { component, type Node } from '@quorvane/stage';
import { play, RoomBehaviour, skeletonOfScene, skeletonUnder } from './RoomBehaviour';

const BALLS = 'glassBallSpine';

@component('MagicSalonSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/MagicSalonSceneMetaComponent' })
export class MagicSalonSceneMetaComponent extends RoomBehaviour {
  _potNode: Node | null = null;

  startGlassBalls(): void {
    play(skeletonOfScene(BALLS), 'glassBallWowStart', 'glassBallWowIdle');
  }
  stopGlassBalls(): void {
    play(skeletonOfScene(BALLS), 'glassBallWowEnd', 'idle');
  }
  startPot(): void {
    play(skeletonUnder(this._potNode), 'potWowFireStart', 'potWowFireIdle');
  }
  stopPot(): void {
    play(skeletonUnder(this._potNode), 'potWowFireEnd', 'idle');
  }
}
