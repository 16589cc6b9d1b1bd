import { type Batch, type Batcher, type Bounds, type Container, type Matrix, Texture } from 'pixi.js';
import type { DirtyRegion } from '../DirtyRegion';

/** PixiJS's names. `-npm` is for colours that aren't multiplied by their opacity yet. */
export type Blend = 'normal' | 'add' | 'normal-npm' | 'add-npm';

/** The number of values per corner in the batch: x, y, two texture coordinates, colour, texture. */
export const VERTEX_SIZE = 6;

/** The largest change in position (design units) and opacity (out of 255) that may be drawn a frame late. */
const SLIGHT_MOVE = 1.5;
const SLIGHT_FADE = 6;

/** The batches by name; `gray` draws without colours. */
export type BatcherName = 'default' | 'gray';

/**
 * A piece of a node's picture in PixiJS's batch. The node's colour only applies to its own parts, its opacity
 * also to its children.
 */
export abstract class Part {
  abstract readonly packAsQuad: boolean;
  abstract readonly attributeSize: number;
  abstract readonly indexSize: number;
  readonly topology = 'triangle-list';
  readonly roundPixels = 0;
  texture: Texture = Texture.EMPTY;
  blendMode: Blend = 'normal';
  batcherName: BatcherName = 'default';
  /** In the batch's order of colours: blue, green, red. */
  tint = 0xffffff;
  /** 0 to 255, multiplied by the node's. */
  opacity = 255;

  // PixiJS notes here where the part lies in the batch.
  _textureId = -1;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null as unknown as Batcher;
  _batch: Batch = null as unknown as Batch;
  private builtBlend: Blend = 'normal';
  private builtSize = 0;

  constructor(protected readonly container: Container) {}

  get transform(): Matrix {
    return this.container.relativeGroupTransform;
  }

  get color(): number {
    const inherited = this.container.groupColorAlpha;
    if (this.opacity === 255) return (inherited & 0xff000000) | this.tint;
    return (Math.round(((inherited >>> 24) * this.opacity) / 255) << 24) | this.tint;
  }

  /** Its corners in the batch's order, x and y in turn, around the node's anchor, y down. */
  abstract get outline(): readonly number[];

  addBounds(bounds: Bounds): void {
    const { outline } = this;
    for (let i = 0; i < outline.length; i += 2) {
      bounds.addFrame(outline[i], outline[i + 1], outline[i], outline[i + 1]);
    }
  }

  /** Adds the area where it is visible now, according to the batch, to `damage`. */
  markDamage(damage: DirtyRegion): void {
    const { float32View, uint32View } = this._batcher.attributeBuffer;
    const start = this._attributeStart;
    const opacity = uint32View[start + 4] >>> 24;
    if (opacity === 0 || this.attributeSize === 0) return;
    let left = float32View[start];
    let top = float32View[start + 1];
    let right = left;
    let bottom = top;
    for (
      let i = start + VERTEX_SIZE, end = start + this.attributeSize * VERTEX_SIZE;
      i < end;
      i += VERTEX_SIZE
    ) {
      const x = float32View[i];
      const y = float32View[i + 1];
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      if (y > bottom) bottom = y;
    }
    damage.add(left, top, right, bottom);
  }

  /**
   * Returns whether its place and opacity are almost the same as in the batch. Another texture or colour in
   * the same place may be drawn a frame late, too.
   */
  isAlike(): boolean {
    const { uint32View } = this._batcher.attributeBuffer;
    const fade = (this.color >>> 24) - (uint32View[this._attributeStart + 4] >>> 24);
    return (
      Math.abs(fade) <= SLIGHT_FADE && this.isNear(this.container.relativeGroupTransform, this.outline, 0)
    );
  }

  /**
   * Returns whether the matrix puts its corners, listed from `first` on, close to where the batch has them.
   */
  isNear({ a, b, c, d, tx, ty }: Matrix, corners: ArrayLike<number>, first: number): boolean {
    const { float32View } = this._batcher.attributeBuffer;
    const start = this._attributeStart;
    const end = start + this.attributeSize * VERTEX_SIZE;
    for (let at = start, i = first; at < end; at += VERTEX_SIZE, i += 2) {
      const x = a * corners[i] + c * corners[i + 1] + tx;
      const y = b * corners[i] + d * corners[i + 1] + ty;
      if (Math.abs(x - float32View[at]) > SLIGHT_MOVE || Math.abs(y - float32View[at + 1]) > SLIGHT_MOVE)
        return false;
    }
    return true;
  }

  /** Called when the batch is built. */
  noteBuilt(): void {
    this.builtBlend = this.blendMode;
    this.builtSize = this.attributeSize;
  }

  /** Returns whether its new appearance can be written over the old one in the batch. */
  fitsBatch(): boolean {
    return (
      this._batcher !== null &&
      this.builtBlend === this.blendMode &&
      this.builtSize === this.attributeSize &&
      this._batcher.name === this.batcherName &&
      this._batcher.checkAndUpdateTexture(this, this.texture)
    );
  }
}

/** Packs a colour, with channels from 0 to 255, in the batch's order. */
export function toTint(r: number, g: number, b: number): number {
  return (b << 16) | (g << 8) | r;
}
