import { EventTarget } from '../events/EventTarget';
import { NodeEvent } from '../events/NodeEvent';
import { type Color, WHITE } from '../geometry/color';
import {
  identity,
  inverseTransformPoint,
  isInvertible,
  type Matrix,
  multiplyInto,
  transformPoint,
  transformRect,
} from '../geometry/matrix';
import type { Rect, Size, Vec2 } from '../geometry/shapes';
import { Change, markChanged } from './changes';

const TO_RADIANS = Math.PI / 180;
let versions = 0;

/** Where a node stands in its parent, how large it is and how it looks. */
export abstract class Placement extends EventTarget {
  readonly parent: Placement | null = null;
  /** In the running scene or under a persistent root, and active with all its ancestors. */
  readonly isLive: boolean = false;
  /** The `Change` bits that the last `takeChanges` found. */
  changed = 0;
  /** The `Change` bits since then. */
  pending = 0;

  private px = 0;
  private py = 0;
  private sx = 1;
  private sy = 1;
  private turn = 0;
  private tiltX = 0;
  private tiltY = 0;
  private ax = 0.5;
  private ay = 0.5;
  private w = 0;
  private h = 0;
  private alpha = 255;
  private tint: Readonly<Color> = WHITE;

  private readonly local: Matrix = identity();
  private readonly world: Matrix = identity();
  private localIsOld = false;
  private worldVersion = 0;
  private parentVersion = 0;

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    if (value === this.px) return;
    this.px = value;
    this.moved(NodeEvent.POSITION_CHANGED);
  }

  get y(): number {
    return this.py;
  }
  set y(value: number) {
    if (value === this.py) return;
    this.py = value;
    this.moved(NodeEvent.POSITION_CHANGED);
  }

  /** A copy; set it to move the node. */
  get position(): Vec2 {
    return { x: this.px, y: this.py };
  }
  set position(value: Readonly<Vec2>) {
    this.setPosition(value.x, value.y);
  }
  setPosition(x: number, y: number): void {
    if (x === this.px && y === this.py) return;
    this.px = x;
    this.py = y;
    this.moved(NodeEvent.POSITION_CHANGED);
  }

  /** Reads the x axis, sets both. */
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.setScale(value, value);
  }
  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    this.setScale(value, this.sy);
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    this.setScale(this.sx, value);
  }
  setScale(x: number, y: number = x): void {
    if (x === this.sx && y === this.sy) return;
    this.sx = x;
    this.sy = y;
    this.moved(NodeEvent.SCALE_CHANGED);
  }

  /** Degrees, counter-clockwise. */
  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    if (value === this.turn) return;
    this.turn = value;
    this.moved();
  }

  /** Degrees by which the vertical axis is tilted clockwise. */
  get rotationX(): number {
    return this.tiltX;
  }
  set rotationX(value: number) {
    if (value === this.tiltX) return;
    this.tiltX = value;
    this.moved();
  }

  /** Degrees by which the horizontal axis is tilted clockwise. */
  get rotationY(): number {
    return this.tiltY;
  }
  set rotationY(value: number) {
    if (value === this.tiltY) return;
    this.tiltY = value;
    this.moved();
  }

  /** The point of the box that lies at the position, as fractions; may be outside 0 to 1. */
  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this.ay);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    this.setAnchor(this.ax, value);
  }
  setAnchor(x: number, y: number = x): void {
    if (x === this.ax && y === this.ay) return;
    this.ax = x;
    this.ay = y;
    markChanged(this, Change.CONTENT);
    if (this.hasListeners) this.emit(NodeEvent.ANCHOR_CHANGED);
  }

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.setSize(value, this.h);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.setSize(this.w, value);
  }
  /** A copy; set it to resize the node. */
  get size(): Size {
    return { width: this.w, height: this.h };
  }
  set size(value: Readonly<Size>) {
    this.setSize(value.width, value.height);
  }
  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    this.w = width;
    this.h = height;
    markChanged(this, Change.CONTENT);
    if (this.hasListeners) this.emit(NodeEvent.SIZE_CHANGED);
  }

  /** 0 to 255; multiplies down the tree. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    const next = Math.max(0, Math.min(255, value));
    if (next === this.alpha) return;
    this.alpha = next;
    markChanged(this, Change.APPEARANCE);
  }

  /** Tints the node's own picture only. */
  get color(): Color {
    return { r: this.tint.r, g: this.tint.g, b: this.tint.b };
  }
  set color(value: Readonly<Color>) {
    const { r, g, b } = this.tint;
    if (value.r === r && value.g === g && value.b === b) return;
    this.tint = { r: value.r, g: value.g, b: value.b };
    markChanged(this, Change.APPEARANCE);
  }

  /** Converts a point relative to the node's anchor to world coordinates. */
  toWorld(point: Readonly<Vec2>): Vec2 {
    return transformPoint(this.worldMatrix(), point);
  }

  /** Converts a point in world coordinates to one relative to the node's anchor. */
  toLocal(point: Readonly<Vec2>): Vec2 {
    const matrix = this.worldMatrix();
    return inverseTransformPoint(isInvertible(matrix) ? matrix : this.invertibleMatrix(), point);
  }

  /** The node's own box in its parent's space. */
  boundingBox(): Rect {
    return transformRect(this.localMatrix(), this.ownBox());
  }

  /** The node's own box, relative to its anchor. */
  ownBox(): Rect {
    return { x: -this.ax * this.w, y: -this.ay * this.h, width: this.w, height: this.h };
  }

  /** Read only: the matrix is updated in place. */
  localMatrix(): Readonly<Matrix> {
    if (this.localIsOld) {
      this.localIsOld = false;
      this.writeLocal(this.local, this.sx, this.sy);
      // Makes `refreshWorld` update the world matrix, too.
      this.parentVersion = -1;
    }
    return this.local;
  }

  /** Read only: the matrix is updated in place. */
  worldMatrix(): Matrix {
    this.refreshWorld();
    return this.world;
  }

  /** Every new world matrix gets its own number, by which children notice that theirs is outdated. */
  private refreshWorld(): number {
    const above = this.parent ? this.parent.refreshWorld() : 0;
    const local = this.localMatrix();
    if (above !== this.parentVersion || this.worldVersion === 0) {
      this.parentVersion = above;
      this.worldVersion = ++versions;
      if (this.parent) multiplyInto(this.world, this.parent.world, local);
      else Object.assign(this.world, local);
    }
    return this.worldVersion;
  }

  private moved(event?: string): void {
    this.localIsOld = true;
    markChanged(this, Change.TRANSFORM);
    if (event && this.hasListeners) this.emit(event);
  }

  private writeLocal(out: Matrix, sx: number, sy: number): void {
    out.tx = this.px;
    out.ty = this.py;
    if (this.turn === 0 && this.tiltX === 0 && this.tiltY === 0) {
      out.a = sx;
      out.b = 0;
      out.c = 0;
      out.d = sy;
      return;
    }
    // `rotationY` tilts the x axis, `rotationX` the y axis.
    const angleX = (this.turn - this.tiltY) * TO_RADIANS;
    const angleY = (this.turn - this.tiltX) * TO_RADIANS;
    out.a = Math.cos(angleX) * sx;
    out.b = Math.sin(angleX) * sx;
    out.c = -Math.sin(angleY) * sy;
    out.d = Math.cos(angleY) * sy;
  }

  /**
   * The world matrix with every scale of 0 taken as 1. Positions calculated with it are saved, so they must
   * never be NaN.
   */
  private invertibleMatrix(): Matrix {
    const matrix = identity();
    this.writeLocal(matrix, this.sx || 1, this.sy || 1);
    if (this.parent) multiplyInto(matrix, this.parent.invertibleMatrix(), matrix);
    // Tilted axes can still coincide. Then only the position counts.
    return isInvertible(matrix) ? matrix : { ...identity(), tx: matrix.tx, ty: matrix.ty };
  }
}
