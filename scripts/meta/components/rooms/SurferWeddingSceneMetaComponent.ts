import { component, delay, run, type Skeleton } from '@quorvane/stage';
import { play, RoomBehaviour } from './RoomBehaviour';

@component('SurferWeddingSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/SurferWeddingSceneMetaComponent' })
export class SurferWeddingSceneMetaComponent extends RoomBehaviour {
  _fireworks: Skeleton[] = [];

  startFireworks(): void {
    for (const [place, rocket] of this._fireworks.entries())
      void run(this.node, delay(0.23 * place)).then(() => rocket.isValid && play(rocket, 'firework', ''));
  }
}
