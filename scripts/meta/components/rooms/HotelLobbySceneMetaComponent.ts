import {
  component,
  delay,
  forever,
  moveBy,
  type Node,
  run,
  type Skeleton,
  sequence,
  set,
} from '@quorvane/stage';
import { fadeIn, play, RoomBehaviour } from './RoomBehaviour';

const VIEW_TASK = 6;

/** Brings the bay to life once the task for the view from the window is done. */
@component('HotelLobbySceneMetaComponent', { menu: 'Ruzid/Common/Rooms/HotelLobbySceneMetaComponent' })
export class HotelLobbySceneMetaComponent extends RoomBehaviour {
  _yachtNode: Node | null = null;
  /** Sunlight in the lobby. */
  _lightNode: Node | null = null;
  _birdsSpine: Skeleton | null = null;

  override onLoad(): void {
    this._updateState();
    this.updateOnRoomChange();
  }

  override _updateState(): void {
    if (!this.isTaskDone(VIEW_TASK)) return;
    const { _yachtNode: yacht, _lightNode: light, _birdsSpine: birds } = this;
    if (light && !light.active) fadeIn(light, 0.5);
    if (birds && !birds.node.active) play(birds, 'animation');
    if (!yacht || yacht.active) return;
    yacht.active = true;
    const trip = sequence(delay(1), moveBy(32, { x: 800, y: 0 }), set<Node>({ x: yacht.x }), delay(4));
    void run(yacht, forever(trip));
  }
}
