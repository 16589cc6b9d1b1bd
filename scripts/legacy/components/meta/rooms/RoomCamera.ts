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

const MAX_ZOOM = 1.35;
const MOVE_SECONDS = 0.5;
/** How much of every room is drawn, around its middle, in units of the screen at full view. */
const ROOM_SIZE = { width: 2560, height: 1440 };
/** How much a room grows at most to fill a wide screen: beyond that, furniture would leave the screen. */
const MAX_FILL_SCALE = 1.2;
/** The share of the free part of the screen that a thing may fill. */
const MAX_SCREEN_SHARE = 0.9;
/** While `rest` waits, the middle of a thing is this far from the edges of the screen, where buttons are. */
const EDGE = { width: 320, height: 150 };
/** If one of these is set while `rest` waits, the camera returns to the full view at once. */
const FULL_VIEW_FLAGS = [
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
  /** Factor by which the room grows to fill a wider screen. */
  #filling = 1;
  /** The zoom; 1 is the full view. */
  #closer = 1;
  /** How far the room is shifted once the camera has arrived. */
  #place: Vec2 = { x: 0, y: 0 };
  /** Where the full view shows what was looked at last. */
  #subject: Vec2 = { x: 0, y: 0 };
  /** True while `rest` waits before it returns to the full view. */
  #isStaying = false;

  /** False in the full view, which also serves to look at walls, floors and other large things. */
  get isZoomedIn(): boolean {
    return this.#closer > 1;
  }

  get #fullViewScale(): number {
    return this.#measure * this.#filling;
  }

  override onLoad(): void {
    globals.roomOffset = this.#place;
  }

  override update(): void {
    if (this.#isStaying && FULL_VIEW_FLAGS.some((flag) => globals[flag])) this.#goHome();
  }

  /** Makes the room that has just been added fill the screen. */
  showRoom(): void {
    this.#measure = this.node.scale;
    this.node.parent?.on(NodeEvent.SIZE_CHANGED, this.#fill, this);
    this.#fill();
  }

  /** Shows the thing in the free part of the screen, which is given in units of the node's parent. */
  lookAt(thing: Node, freeArea: Rect): void {
    const { zoom, place, middle } = this.#viewOf(thing, freeArea);
    this.#subject = { x: middle.x * this.#fullViewScale, y: middle.y * this.#fullViewScale };
    if (place) this.#go(zoom, place);
    else this.rest();
  }

  /** Whether `lookAt` would bring most of the thing into the free area, without leaving the room. */
  canShow(thing: Node, freeArea: Rect): boolean {
    const { zoom, place, middle, height } = this.#viewOf(thing, freeArea);
    const shift = place ? this.#keepIn(place.y, 'height', zoom) : 0;
    const scale = zoom * this.#fullViewScale;
    const y = shift + middle.y * scale;
    const reach = (height * scale) / 4;
    // What is beyond the edge of the screen is hidden anyway. Leaves 1 for rounding.
    const edge = (this.node.parent?.height ?? 0) / 2 - 1;
    const [low, high] = [Math.max(y - reach, -edge), Math.min(y + reach, edge)];
    return low > freeArea.y && high < freeArea.y + freeArea.height;
  }

  /**
   * Returns to the full view. For so many seconds, unless something else is looked at by then, this view is shifted
   * if it wouldn't show the thing: tablets don't show the sides of a room.
   */
  rest(seconds = 0): void {
    if (seconds === 0) {
      this.#goHome();
      return;
    }
    this.#go(1, { x: this.#inwards('width'), y: this.#inwards('height') });
    this.#isStaying = true;
    this.scheduleOnce(this.#goHome, seconds);
  }

  /** Returns how far the full view has to be shifted to keep the thing away from the edges of the screen. */
  #inwards(side: keyof typeof EDGE): number {
    const at = side === 'width' ? this.#subject.x : this.#subject.y;
    const limit = Math.max(0, (this.node.parent?.[side] ?? 0) / 2 - EDGE[side]);
    return Math.min(limit, Math.max(-limit, at)) - at;
  }

  /**
   * Returns the zoom and the shift that show the thing in the middle of the free area, and the thing's own
   * middle. What fills the free area already, as a wall does, has no `place`.
   */
  #viewOf(thing: Node, freeArea: Rect): { zoom: number; place?: Vec2; middle: Vec2; height: number } {
    const box = thing.worldBoundingBox();
    const lowerLeft = this.node.toLocal({ x: box.x, y: box.y });
    const upperRight = this.node.toLocal({ x: box.x + box.width, y: box.y + box.height });
    const middle = { x: (lowerLeft.x + upperRight.x) / 2, y: (lowerLeft.y + upperRight.y) / 2 };
    const height = upperRight.y - lowerLeft.y;
    const fullViewScale = this.#fullViewScale;
    const fitting =
      Math.min(freeArea.width / (upperRight.x - lowerLeft.x), freeArea.height / height) / fullViewScale;
    if (fitting <= 1) return { zoom: 1, middle, height };
    const zoom = Math.max(1, Math.min(MAX_SCREEN_SHARE * fitting, MAX_ZOOM));
    const place = {
      x: freeArea.x + freeArea.width / 2 - middle.x * zoom * fullViewScale,
      y: freeArea.y + freeArea.height / 2 - middle.y * zoom * fullViewScale,
    };
    return { zoom, place, middle, height };
  }

  readonly #goHome = (): void => {
    const { x, y } = this.#place;
    if (this.isZoomedIn || x !== 0 || y !== 0) this.#go(1, { x: 0, y: 0 });
  };

  #go(closer: number, place: Vec2): void {
    const { node } = this;
    this.#isStaying = false;
    this.unschedule(this.#goHome);
    const scale = this.#aim(closer, place);
    const move = parallel(scaleTo(MOVE_SECONDS, scale), moveTo(MOVE_SECONDS, this.#place));
    void run(node, ease(move, 'sineInOut'), 'camera');
  }

  /** Adapts to the width of the screen, which may also change during a zoom. */
  #fill(): void {
    const { node } = this;
    const former = this.#filling;
    this.#filling = Math.min(MAX_FILL_SCALE, Math.max(1, (node.parent?.width ?? 0) / ROOM_SIZE.width));
    const change = this.#filling / former;
    node.scale = this.#aim(this.#closer, { x: this.#place.x * change, y: this.#place.y * change });
    node.position = this.#place;
  }

  /** Sets the final scale and offset at once, for those who read them during the movement. */
  #aim(closer: number, { x, y }: Vec2): number {
    stopAction(this.node, 'camera');
    this.#closer = closer;
    this.#place = { x: this.#keepIn(x, 'width'), y: this.#keepIn(y, 'height') };
    globals.roomOffset = this.#place;
    globals.roomScale = closer * this.#fullViewScale;
    return globals.roomScale;
  }

  /** Limits the shift, so that nothing outside the room is ever seen. */
  #keepIn(shift: number, side: 'width' | 'height', closer = this.#closer): number {
    const screen = this.node.parent?.[side] ?? 0;
    const maxShift = Math.max(0, (ROOM_SIZE[side] * closer * this.#filling - screen) / 2);
    return Math.min(maxShift, Math.max(-maxShift, shift));
  }
}
