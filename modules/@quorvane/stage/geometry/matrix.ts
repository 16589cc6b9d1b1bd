import type { Rect, Vec2 } from './shapes';

/** x' = a·x + c·y + tx, y' = b·x + d·y + ty */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export function identity(): Matrix {
  return { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
}

export function transformPoint(m: Matrix, p: Vec2): Vec2 {
  return { x: m.a * p.x + m.c * p.y + m.tx, y: m.b * p.x + m.d * p.y + m.ty };
}

export function isInvertible(m: Matrix): boolean {
  return m.a * m.d - m.b * m.c !== 0;
}

/** Returns the point that `transformPoint` maps to `p`. The matrix must be invertible. */
export function inverseTransformPoint(m: Matrix, p: Vec2): Vec2 {
  const det = m.a * m.d - m.b * m.c;
  const x = p.x - m.tx;
  const y = p.y - m.ty;
  return { x: (m.d * x - m.c * y) / det, y: (m.a * y - m.b * x) / det };
}

/** Writes `parent` × `local` into `out`, which may be `local`. */
export function multiplyInto(out: Matrix, parent: Matrix, local: Matrix): void {
  const { a, b, c, d, tx, ty } = local;
  out.a = parent.a * a + parent.c * b;
  out.b = parent.b * a + parent.d * b;
  out.c = parent.a * c + parent.c * d;
  out.d = parent.b * c + parent.d * d;
  out.tx = parent.a * tx + parent.c * ty + parent.tx;
  out.ty = parent.b * tx + parent.d * ty + parent.ty;
}

/** Returns the upright box around the transformed rectangle. */
export function transformRect(m: Matrix, r: Rect): Rect {
  const right = r.x + r.width;
  const top = r.y + r.height;
  const xs = [m.a * r.x + m.c * r.y, m.a * right + m.c * r.y, m.a * r.x + m.c * top, m.a * right + m.c * top];
  const ys = [m.b * r.x + m.d * r.y, m.b * right + m.d * r.y, m.b * r.x + m.d * top, m.b * right + m.d * top];
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x: x + m.tx, y: y + m.ty, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
