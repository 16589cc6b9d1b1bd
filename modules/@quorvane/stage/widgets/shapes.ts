import type { Vec2 } from '../geometry';

export type Shape =
  | { kind: 'line'; points: Vec2[]; closed: boolean }
  | { kind: 'ellipse'; x: number; y: number; radiusX: number; radiusY: number }
  | { kind: 'rect'; x: number; y: number; width: number; height: number; radius: number };

/** Returns whether the shape, when filled, covers the point. A line that isn't closed can be filled, too. */
export function shapeContains(shape: Shape, point: Vec2): boolean {
  switch (shape.kind) {
    case 'ellipse':
      return inEllipse(point.x - shape.x, point.y - shape.y, shape.radiusX, shape.radiusY);
    case 'rect':
      return inRoundRect(point.x - shape.x, point.y - shape.y, shape);
    case 'line':
      return inPolygon(shape.points, point);
  }
}

export function inEllipse(x: number, y: number, radiusX: number, radiusY: number): boolean {
  return radiusX > 0 && radiusY > 0 && (x / radiusX) ** 2 + (y / radiusY) ** 2 <= 1;
}

function inRoundRect(x: number, y: number, size: { width: number; height: number; radius: number }): boolean {
  const { width, height } = size;
  if (x < 0 || y < 0 || x > width || y > height) return false;
  const radius = Math.min(size.radius, width / 2, height / 2);
  // How far the point lies beyond the corner's centre on either axis.
  const dx = Math.max(radius - x, x - (width - radius), 0);
  const dy = Math.max(radius - y, y - (height - radius), 0);
  return dx * dx + dy * dy <= radius * radius;
}

/** Counts how often a ray to the right crosses the outline. */
function inPolygon(points: readonly Vec2[], { x, y }: Vec2): boolean {
  let inside = false;
  for (let i = 0, j = points.length - 1; i < points.length; j = i++) {
    const a = points[i];
    const b = points[j];
    if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
  }
  return inside;
}
