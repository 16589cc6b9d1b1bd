import { Vector2D } from './Vector2D';

const STEPS = [-1, 0, 1];

export const Geometry = {
  /** Visits the pixels of a line until the callback returns false. */
  bresenhamLineCallback(from: Vector2D, to: Vector2D, callback: (point: Vector2D) => unknown): void {
    let { x, y } = from;
    const dx = Math.abs(to.x - x);
    const dy = Math.abs(to.y - y);
    const stepX = x < to.x ? 1 : -1;
    const stepY = y < to.y ? 1 : -1;
    let error = dx - dy;
    while (callback(new Vector2D(x, y)) !== false && (x !== to.x || y !== to.y)) {
      const doubled = 2 * error;
      if (doubled > -dy) {
        error -= dy;
        x += stepX;
      }
      if (doubled < dx) {
        error += dx;
        y += stepY;
      }
    }
  },

  bresenhamLineArray(from: Vector2D, to: Vector2D, includeEnds = false): Vector2D[] {
    const points: Vector2D[] = [];
    Geometry.bresenhamLineCallback(from, to, (point) => {
      if (includeEnds || !(isSame(point, from) || isSame(point, to))) points.push(point);
    });
    return points;
  },

  /** The cell in which a point lies. */
  convertPoint(point: Vector2D, cellSize: number): Vector2D {
    return new Vector2D(Math.floor(point.x / cellSize), Math.floor(point.y / cellSize));
  },

  /** The neighbouring cells that a circle around the point reaches. */
  findSiblings(point: Vector2D, cellSize: number, radius: number, includeSelf = false): Vector2D[] {
    const cell = Geometry.convertPoint(point, cellSize);
    const corner = cell.mul(cellSize);
    // The closest whole coordinate in the cell that is `step` cells away.
    const probe = (at: number, start: number, step: number): number =>
      step === 0 ? at : step < 0 ? start - 1 : start + cellSize;
    const siblings: Vector2D[] = [];
    for (const dy of STEPS)
      for (const dx of STEPS) {
        if (dx === 0 && dy === 0 && !includeSelf) continue;
        const nearest = new Vector2D(probe(point.x, corner.x, dx), probe(point.y, corner.y, dy));
        if (Geometry.getLineLength(point, nearest) <= radius) siblings.push(cell.add(new Vector2D(dx, dy)));
      }
    return siblings;
  },

  getLineLength: (a: Vector2D, b: Vector2D): number => Math.hypot(b.x - a.x, b.y - a.y),

  /** True for neighbours, also diagonal ones, and for the same cell. */
  isSiblings: (a: Vector2D, b: Vector2D): boolean => Geometry.getLineLength(a, b) < 2,

  getLineCenter: (a: Vector2D, b: Vector2D): Vector2D => a.add(b).div(2),
};

function isSame(a: Vector2D, b: Vector2D): boolean {
  return a.x === b.x && a.y === b.y;
}
