import {
  Component,
  component,
  ease,
  globals,
  moveTo,
  type Node,
  parallel,
  type Rect,
  run,
  scaleTo,
  stopAction,
  type Vec2,
} from '@quorvane/stage';

/** How much nearer it goes at most. */
const CLOSE = 1.35;
const SECONDS = 0.5;
/** All that is drawn of a room, around its middle. */
const ROOM = { width: 2560, height: 1440 };
/** Of the free part of the screen, what a thing may fill. */
const FILLED = 0.9;

/** Sits on the node that holds the room, and goes nearer to what the player is choosing. */
@component('RoomCamera')
export class RoomCamera extends Component {
  /** Not while something as large as the room is looked at. */
  isClose = false;
  #scale = 1;

  override onLoad(): void {
    this.#scale = this.node.scale;
    globals.roomOffset = { x: 0, y: 0 };
  }

  /** Shows the thing in the free part of the screen, which is given in units of the node's parent. */
  lookAt(thing: Node, free: Rect): void {
    const box = thing.worldBoundingBox();
    const near = this.node.toLocal({ x: box.x, y: box.y });
    const far = this.node.toLocal({ x: box.x + box.width, y: box.y + box.height });
    const [width, height] = [far.x - near.x, far.y - near.y];
    const most = Math.min((FILLED * free.width) / width, (FILLED * free.height) / height, CLOSE);
    // What is as large as the room is seen best from where the player stands.
    if (most <= 1) {
      this.rest();
      return;
    }
    const scale = most * this.#scale;
    this.#go(scale, {
      x: this.#keepIn(free.x + free.width / 2 - ((near.x + far.x) / 2) * scale, scale, 'width'),
      y: this.#keepIn(free.y + free.height / 2 - ((near.y + far.y) / 2) * scale, scale, 'height'),
    });
  }

  rest(): void {
    this.#go(this.#scale, { x: 0, y: 0 });
  }

  /** Whoever asks meanwhile is told where everything will be. */
  #go(scale: number, place: Vec2): void {
    const { node } = this;
    this.isClose = scale > this.#scale;
    globals.roomScale = scale;
    globals.roomOffset = place;
    stopAction(node, 'camera');
    void run(node, ease(parallel(scaleTo(SECONDS, scale), moveTo(SECONDS, place)), 'sineInOut'), 'camera');
  }

  /** Nothing but the room is ever seen. */
  #keepIn(shift: number, scale: number, side: 'width' | 'height'): number {
    const screen = this.node.parent?.[side] ?? 0;
    const most = Math.max(0, (ROOM[side] * scale - screen) / 2);
    return Math.min(most, Math.max(-most, shift));
  }
}
