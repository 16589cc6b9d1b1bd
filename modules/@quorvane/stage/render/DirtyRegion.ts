import { view } from '../view';

/** The scene is drawn once for each piece, so many small ones would take longer than a large one. */
const MAX_PIECES = 3;
/** After more changes, everything is redrawn: tracking them would take longer than drawing. */
const MAX_CHANGES = 300;
/** The share of the screen that may be redrawn needlessly to avoid another piece. */
const MAX_WASTE = 0.02;
/** The share of the screen above which everything is redrawn. */
const MAX_AREA = 0.7;

/** A rectangle on the screen, in design units. y points down and is 0 at the screen's lower edge. */
export class Piece {
  constructor(
    public left: number,
    public top: number,
    public right: number,
    public bottom: number,
  ) {}

  get area(): number {
    return (this.right - this.left) * (this.bottom - this.top);
  }

  /** Returns the area that the piece would gain needlessly if it grew to include this rectangle. */
  wasteWith(left: number, top: number, right: number, bottom: number): number {
    const width = Math.max(this.right, right) - Math.min(this.left, left);
    const height = Math.max(this.bottom, bottom) - Math.min(this.top, top);
    return width * height - this.area - (right - left) * (bottom - top);
  }

  grow(left: number, top: number, right: number, bottom: number): void {
    this.left = Math.min(this.left, left);
    this.top = Math.min(this.top, top);
    this.right = Math.max(this.right, right);
    this.bottom = Math.max(this.bottom, bottom);
  }
}

/** Where the picture on the screen is out of date. */
export class DirtyRegion {
  isWhole = true;
  /**
   * Whether all changes are so slight that their frame can be skipped. `take` sets it, and callers of `add`
   * must clear it for larger changes.
   */
  isSlight = false;
  private pieces: Piece[] = [];
  private changes = 0;
  /** The visible size at the last `take`, in design units. */
  private width = 0;
  private height = 0;

  addAll(): void {
    this.isWhole = true;
    this.isSlight = false;
  }

  add(left: number, top: number, right: number, bottom: number): void {
    if (this.isWhole) return;
    if (++this.changes > MAX_CHANGES) this.addAll();
    const x = Math.max(0, left);
    const y = Math.max(-this.height, top);
    const endX = Math.min(this.width, right);
    const endY = Math.min(0, bottom);
    // Changes outside the screen need no drawing.
    if (x < endX && y < endY) this.join(x, y, endX, endY);
  }

  /** Adds the pieces of another `DirtyRegion`, enlarged by `margin`; null adds everything. */
  addPieces(pieces: readonly Piece[] | null, margin: number): void {
    if (!pieces) this.addAll();
    for (const { left, top, right, bottom } of pieces ?? [])
      this.add(left - margin, top - margin, right + margin, bottom + margin);
  }

  /** Returns a few pieces that cover every change since the last call; null means everything. */
  take(): readonly Piece[] | null {
    const { pieces, isWhole } = this;
    const { width, height } = view.visibleSize;
    const { area } = this;
    Object.assign(this, { isWhole: false, isSlight: true, pieces: [], changes: 0, width, height });
    return isWhole || area > width * height * MAX_AREA ? null : pieces;
  }

  /** The total area of the pieces, in square units. */
  get area(): number {
    return this.pieces.reduce((sum, piece) => sum + piece.area, 0);
  }

  private join(left: number, top: number, right: number, bottom: number): void {
    const { pieces } = this;
    let nearest: Piece | null = null;
    let minWaste = Number.POSITIVE_INFINITY;
    for (let i = 0; i < pieces.length; i++) {
      const waste = pieces[i].wasteWith(left, top, right, bottom);
      if (waste >= minWaste) continue;
      minWaste = waste;
      nearest = pieces[i];
    }
    const isFar = minWaste > this.width * this.height * MAX_WASTE;
    if (!nearest || (isFar && pieces.length < MAX_PIECES)) pieces.push(new Piece(left, top, right, bottom));
    else nearest.grow(left, top, right, bottom);
  }
}
