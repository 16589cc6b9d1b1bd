import {
  audio,
  Component,
  component,
  globalEvents,
  globals,
  NodeEvent,
  SystemEvent,
  system,
} from '@quorvane/stage';
import { SoundEvents } from './SoundEvents';

/**
 * Waits for a touch: browsers keep games silent before the first one, and some again after the game was in
 * the background. A touched button gets the touch, too.
 */
@component('userGesture')
export class userGesture extends Component {
  /** For platforms that allow sound without a touch. */
  autoReceive = false;

  override onLoad(): void {
    this.node.active = !globals.isUserGestureReceived;
    // In the capture phase the scene also hears touches that a node in front doesn't pass on.
    this.node.scene?.on(NodeEvent.TOUCH_END, this.touched, this, true);
    globalEvents.on(SoundEvents.RECEIVE_GESTURE, this.waitAgain, this);
    system.events.on(SystemEvent.HIDE, this.waitAgain, this);
    if (this.autoReceive) this.receive();
  }

  override onDestroy(): void {
    system.events.offOwner(this);
  }

  private touched(): void {
    if (globals.isUserGestureReceived) return;
    // The sound manager does this, too, but the first scene begins without one.
    if (!system.isNative) audio.resume();
    this.receive();
  }

  private receive(): void {
    globals.isUserGestureReceived = true;
    this.node.active = false;
    globalEvents.emit(SoundEvents.GESTURE_RECEIVED);
  }

  private waitAgain(): void {
    globals.isUserGestureReceived = false;
    this.node.active = true;
    if (this.autoReceive) this.receive();
  }
}
