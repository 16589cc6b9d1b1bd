import {
  Component,
  component,
  ease,
  globals,
  moveTo,
  type Node,
  NodeEvent,
  parallel,
  type Rect,
  run,
  scaleTo,
  stopAction,
  type Vec2,
} from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';

/** How much closer the camera goes at most. */
const CLOSE = 1.35;
const SECONDS = 0.5;
/** All that is drawn of a room, around its middle. */
const ROOM = { width: 2560, height: 1440 };
/** How much a room grows at most to fill a wide screen: beyond that, furniture would leave the screen. */
const FILLING = 1.2;
/** The share of the free part of the screen that a thing may fill. */
const FILLED = 0.9;
/** While one of these is set, the whole room must be visible. */
const NEEDING_ALL = [
  GameFlags.DIALOG_IS_ACTIVE,
  GameFlags.CHECKING_TUTORIAL,
  GameFlags.TASK_IN_EXECUTION,
  GameFlags.WINDOW_IS_OPEN,
];

/** Sits on the node that holds the room, and moves closer to what the player is choosing. */
@component('RoomCamera')
export class RoomCamera extends Component {
  /** Scale of the room on a screen that isn't wider than it. Each room has its own. */
  #measure = 1;
  #filling = 1;
  #closer = 1;
  #place: Vec2 = { x: 0, y: 0 };
  #isStaying = false;

  /** False while something as large as the room is looked at. */
  get isClose(): boolean {
    return this.#closer > 1;
  }

  override onLoad(): void {
    globals.roomOffset = this.#place;
  }

  override update(): void {
    if (this.#isStaying && NEEDING_ALL.some((flag) => globals[flag])) this.#goHome();
  }

  override onDestroy(): void {
    this.node.parent?.off(NodeEvent.SIZE_CHANGED, this.#fill, this);
  }

  /** Makes the room that has just been added fill the screen. */
  showRoom(): void {
    this.#measure = this.node.scale;
    this.node.parent?.on(NodeEvent.SIZE_CHANGED, this.#fill, this);
    this.#fill();
  }

  /** Shows the thing in the free part of the screen, which is given in units of the node's parent. */
  lookAt(thing: Node, free: Rect): void {
    const box = thing.worldBoundingBox();
    const near = this.node.toLocal({ x: box.x, y: box.y });
    const far = this.node.toLocal({ x: box.x + box.width, y: box.y + box.height });
    const [width, height] = [far.x - near.x, far.y - near.y];
    const home = this.#measure * this.#filling;
    const fitting = Math.min(free.width / width, free.height / height) / home;
    // Something as large as the room is seen best without going closer.
    if (fitting <= 1) {
      this.rest();
      return;
    }
    const closer = Math.max(1, Math.min(FILLED * fitting, CLOSE));
    const scale = closer * home;
    this.#go(closer, {
      x: free.x + free.width / 2 - ((near.x + far.x) / 2) * scale,
      y: free.y + free.height / 2 - ((near.y + far.y) / 2) * scale,
    });
  }

  /** Goes back after `later` seconds, unless something else is looked at by then. Nobody waits for it. */
  rest(later = 0): void {
    this.#isStaying = later > 0;
    if (this.#isStaying) this.scheduleOnce(this.#goHome, later);
    else this.#goHome();
  }

  readonly #goHome = (): void => {
    const { x, y } = this.#place;
    if (this.isClose || x !== 0 || y !== 0) this.#go(1, { x: 0, y: 0 });
  };

  #go(closer: number, place: Vec2): void {
    const { node } = this;
    this.#isStaying = false;
    this.unschedule(this.#goHome);
    const scale = this.#aim(closer, place);
    const move = parallel(scaleTo(SECONDS, scale), moveTo(SECONDS, this.#place));
    void run(node, ease(move, 'sineInOut'), 'camera');
  }

  /** The screen may change while something is looked at. */
  #fill(): void {
    const { node } = this;
    const former = this.#filling;
    this.#filling = Math.min(FILLING, Math.max(1, (node.parent?.width ?? 0) / ROOM.width));
    const change = this.#filling / former;
    node.scale = this.#aim(this.#closer, { x: this.#place.x * change, y: this.#place.y * change });
    node.position = this.#place;
  }

  /** Sets the final scale and offset at once, for callers that ask during the movement. */
  #aim(closer: number, { x, y }: Vec2): number {
    stopAction(this.node, 'camera');
    this.#closer = closer;
    this.#place = { x: this.#keepIn(x, 'width'), y: this.#keepIn(y, 'height') };
    globals.roomOffset = this.#place;
    globals.roomScale = closer * this.#filling * this.#measure;
    return globals.roomScale;
  }

  /** Limits the shift, so that nothing outside the room is ever seen. */
  #keepIn(shift: number, side: 'width' | 'height'): number {
    const screen = this.node.parent?.[side] ?? 0;
    const most = Math.max(0, (ROOM[side] * this.#closer * this.#filling - screen) / 2);
    return Math.min(most, Math.max(-most, shift));
  }
}
