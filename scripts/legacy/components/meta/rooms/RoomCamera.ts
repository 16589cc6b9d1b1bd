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
  /** How large the room is while nobody looks closer. Each one brings its own measure. */
  #home = 1;
  #isAway = false;
  #moves = 0;

  override onLoad(): void {
    globals.roomOffset = { x: 0, y: 0 };
  }

  /** Shows the thing in the free part of the screen, which is given in units of the node's parent. */
  lookAt(thing: Node, free: Rect): void {
    if (!this.#isAway) this.#home = this.node.scale;
    this.#isAway = true;
    const box = thing.worldBoundingBox();
    const near = this.node.toLocal({ x: box.x, y: box.y });
    const far = this.node.toLocal({ x: box.x + box.width, y: box.y + box.height });
    const [width, height] = [far.x - near.x, far.y - near.y];
    const fitting = Math.min(free.width / width, free.height / height) / this.#home;
    // What is as large as the room is seen best from where the player stands.
    if (fitting <= 1) {
      this.rest();
      return;
    }
    const closer = Math.max(1, Math.min(FILLED * fitting, CLOSE));
    const scale = closer * this.#home;
    void this.#go(scale, {
      x: this.#keepIn(free.x + free.width / 2 - ((near.x + far.x) / 2) * scale, closer, 'width'),
      y: this.#keepIn(free.y + free.height / 2 - ((near.y + far.y) / 2) * scale, closer, 'height'),
    });
  }

  rest(): void {
    if (this.#isAway) void this.#goHome();
  }

  async #goHome(): Promise<void> {
    const arrival = this.#go(this.#home, { x: 0, y: 0 });
    const move = this.#moves;
    await arrival;
    // Something else may have been looked at meanwhile.
    if (move === this.#moves) this.#isAway = false;
  }

  /** Whoever asks meanwhile is told where everything will be. */
  #go(scale: number, place: Vec2): Promise<unknown> {
    const { node } = this;
    this.#moves++;
    this.isClose = scale > this.#home;
    globals.roomScale = scale;
    globals.roomOffset = place;
    stopAction(node, 'camera');
    return run(node, ease(parallel(scaleTo(SECONDS, scale), moveTo(SECONDS, place)), 'sineInOut'), 'camera');
  }

  /** Nothing but the room is ever seen. */
  #keepIn(shift: number, closer: number, side: 'width' | 'height'): number {
    const screen = this.node.parent?.[side] ?? 0;
    const most = Math.max(0, (ROOM[side] * closer - screen) / 2);
    return Math.min(most, Math.max(-most, shift));
  }
}
