import { Component, component, globalEvents } from '@quorvane/stage';
import { SceneEvents } from './SceneEvents';

/** Announces every frame. */
@component('FrameUpdateBroadcaster')
export class FrameUpdateBroadcaster extends Component {
  override update(dt: number): void {
    globalEvents.emit(SceneEvents.FRAME_UPDATE, dt);
  }
}
