import type { Vector2D } from '../utils/Vector2D';

/** One value per pixel, row after row. */
export class AbstractStore<Buffer = unknown> {
  readonly store: Buffer;

  constructor(
    readonly width = 0,
    readonly height = 0,
    values: Iterable<number> | null = null,
  ) {
    this.store = this._createStore(width, height);
    if (values) this.load(values);
  }

  protected _createStore(_width: number, _height: number): Buffer {
    throw new Error('Not implemented');
  }

  getPixelByIndex(_index: number): number | undefined {
    throw new Error('Not implemented');
  }

  setPixelByIndex(_value: number, _index: number): void {
    throw new Error('Not implemented');
  }

  get size(): number {
    return this.width * this.height;
  }

  getPixel({ x, y }: Vector2D): number | undefined {
    return this.getPixelByCoords(x, y);
  }

  setPixel(value: number, { x, y }: Vector2D): void {
    this.setPixelByCoords(value, x, y);
  }

  getPixelByCoords(x: number, y: number): number | undefined {
    return this.getPixelByIndex(y * this.width + x);
  }

  setPixelByCoords(value: number, x: number, y: number): void {
    this.setPixelByIndex(value, y * this.width + x);
  }

  /** Too few values leave the remaining pixels as they are; too many are dropped. */
  load(values: Iterable<number>): void {
    let index = 0;
    for (const value of values) {
      if (index >= this.size) return;
      this.setPixelByIndex(value, index++);
    }
  }

  *[Symbol.iterator](): Generator<number> {
    for (let i = 0; i < this.size; i++) yield this.getPixelByIndex(i) as number;
  }
}
