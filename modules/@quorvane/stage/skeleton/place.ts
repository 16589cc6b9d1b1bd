import type { Matrix } from '../geometry';

/** Writes a position, rotation and scale into `out`. The angle is in degrees counter-clockwise. */
export function place(
  out: Matrix,
  x: number,
  y: number,
  angle: number,
  scaleX: number,
  scaleY: number,
): Matrix {
  const radians = (angle * Math.PI) / 180;
  const cos = Math.cos(radians);
  const sin = Math.sin(radians);
  out.a = cos * scaleX;
  out.b = sin * scaleX;
  out.c = -sin * scaleY;
  out.d = cos * scaleY;
  out.tx = x;
  out.ty = y;
  return out;
}
