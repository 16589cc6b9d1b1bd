import type { SpriteFrame } from '../../assets';
import type { Rect, Vec2 } from '../../geometry';

/** Triangles around the node's anchor, y down, with their coordinates in the texture. */
export interface Mesh {
  positions: number[];
  uvs: number[];
  indices: number[];
}

export interface Filling {
  type: 'horizontal' | 'vertical' | 'radial';
  /** 0 to 1: from the left, from the bottom, or counter-clockwise from the right. */
  start: number;
  /** The visible share; a negative one runs the other way. */
  range: number;
  /** Of a radial filling, as fractions of the box from its lower left corner. */
  center: Readonly<Vec2>;
}

/** The section of a picture between the pixels `from` and `to` is shown between `at` and `end` in a box. */
interface Span {
  from: number;
  to: number;
  at: number;
  end: number;
}

/**
 * Returns the part of a box that the stored part of a picture covers. With `isTrimmed`, the box leaves out
 * the picture's transparent margins, so that is all of it. `box` has y up, the result y down.
 */
export function storedBox(frame: SpriteFrame, box: Readonly<Rect>, isTrimmed = false): Rect {
  const y = -box.y - box.height;
  if (isTrimmed) return { x: box.x, y, width: box.width, height: box.height };
  const { rect, offset, originalSize } = frame;
  const scaleX = box.width / (originalSize.width || 1);
  const scaleY = box.height / (originalSize.height || 1);
  return {
    x: box.x + offset.x * scaleX,
    y: y + offset.y * scaleY,
    width: rect.width * scaleX,
    height: rect.height * scaleY,
  };
}

/** Stretches the middle and keeps the borders. */
export function slicedMesh(frame: SpriteFrame, box: Readonly<Rect>): Mesh {
  const { rect, insets, originalSize, offset } = frame;
  const columns = slices(originalSize.width, insets.left, insets.right, box.width, offset.x, rect.width);
  const rows = slices(originalSize.height, insets.top, insets.bottom, box.height, offset.y, rect.height);
  return grid(frame, { x: box.x, y: -box.y - box.height }, columns, rows);
}

/** Repeats the picture in its own size, from the lower left corner on. */
export function tiledMesh(frame: SpriteFrame, box: Readonly<Rect>): Mesh {
  const { rect, originalSize, offset } = frame;
  const columns = tiles(originalSize.width, box.width, offset.x, rect.width);
  const fromBelow = originalSize.height - offset.y - rect.height;
  // Counted from below, then turned over: everything else here counts downwards.
  const rows = tiles(originalSize.height, box.height, fromBelow, rect.height).map(
    ({ from, to, at, end }) => ({
      from: originalSize.height - to,
      to: originalSize.height - from,
      at: -end,
      end: -at,
    }),
  );
  return grid(frame, { x: box.x, y: -box.y }, columns, rows);
}

/** Shows a part of the picture: a straight strip or a sector. */
export function filledMesh(frame: SpriteFrame, box: Readonly<Rect>, fill: Filling): Mesh {
  const whole = storedBox(frame, box);
  const corners = [
    { x: whole.x, y: whole.y },
    { x: whole.x + whole.width, y: whole.y },
    { x: whole.x + whole.width, y: whole.y + whole.height },
    { x: whole.x, y: whole.y + whole.height },
  ];
  const mesh: Mesh = { positions: [], uvs: [], indices: [] };
  for (const shape of fill.type === 'radial' ? sectors(corners, box, fill) : [strip(corners, box, fill)]) {
    addPolygon(mesh, frame, whole, shape);
  }
  return mesh;
}

/**
 * Cuts one axis of a picture of this `size` into its `first` border, the middle and its `last` border, which
 * fill a box of this `length`. Only the `stored` part, from `offset` on, is shown.
 */
function slices(
  size: number,
  first: number,
  last: number,
  length: number,
  offset: number,
  stored: number,
): Span[] {
  // Borders that don't fit shrink together.
  const shrink = first + last > length && first + last > 0 ? length / (first + last) : 1;
  const cuts = [
    { from: 0, to: first, at: 0, end: first * shrink },
    { from: first, to: size - last, at: first * shrink, end: length - last * shrink },
    { from: size - last, to: size, at: length - last * shrink, end: length },
  ];
  return cuts.map((cut) => within(cut, offset, offset + stored)).filter((cut) => cut.to > cut.from);
}

function tiles(size: number, length: number, offset: number, stored: number): Span[] {
  const spans: Span[] = [];
  if (!(size > 0)) return spans;
  for (let at = 0; at < length; at += size) {
    const seen = Math.min(size, length - at);
    const tile = within({ from: 0, to: seen, at, end: at + seen }, offset, offset + stored);
    if (tile.to > tile.from) spans.push(tile);
  }
  return spans;
}

/** Leaves out the transparent margins, which aren't stored. */
function within({ from, to, at, end }: Span, first: number, last: number): Span {
  const scale = to > from ? (end - at) / (to - from) : 0;
  const start = Math.max(from, first);
  const stop = Math.min(to, last);
  return { from: start, to: stop, at: at + (start - from) * scale, end: at + (stop - from) * scale };
}

function grid(frame: SpriteFrame, origin: Vec2, columns: readonly Span[], rows: readonly Span[]): Mesh {
  const mesh: Mesh = { positions: [], uvs: [], indices: [] };
  for (const row of rows) {
    for (const column of columns) {
      const first = mesh.positions.length / 2;
      mesh.positions.push(origin.x + column.at, origin.y + row.at, origin.x + column.end, origin.y + row.at);
      mesh.positions.push(
        origin.x + column.end,
        origin.y + row.end,
        origin.x + column.at,
        origin.y + row.end,
      );
      addUv(mesh.uvs, frame, column.from, row.from);
      addUv(mesh.uvs, frame, column.to, row.from);
      addUv(mesh.uvs, frame, column.to, row.to);
      addUv(mesh.uvs, frame, column.from, row.to);
      mesh.indices.push(first, first + 1, first + 2, first, first + 2, first + 3);
    }
  }
  return mesh;
}

/** Adds the texture coordinates of a pixel of the untrimmed picture. */
function addUv(uvs: number[], { rect, offset, texture }: SpriteFrame, x: number, y: number): void {
  uvs.push((rect.x + x - offset.x) / texture.width, (rect.y + y - offset.y) / texture.height);
}

function addPolygon(mesh: Mesh, frame: SpriteFrame, whole: Rect, shape: readonly Vec2[]): void {
  if (shape.length < 3 || whole.width === 0 || whole.height === 0) return;
  const first = mesh.positions.length / 2;
  const { rect, offset } = frame;
  for (const { x, y } of shape) {
    mesh.positions.push(x, y);
    const px = offset.x + ((x - whole.x) / whole.width) * rect.width;
    const py = offset.y + ((y - whole.y) / whole.height) * rect.height;
    addUv(mesh.uvs, frame, px, py);
  }
  for (let i = 2; i < shape.length; i++) mesh.indices.push(first, first + i - 1, first + i);
}

function strip(shape: readonly Vec2[], box: Readonly<Rect>, { type, start, range }: Filling): Vec2[] {
  const from = Math.max(0, Math.min(start, start + range));
  const to = Math.min(1, Math.max(start, start + range));
  if (type === 'horizontal') {
    const right = cut(shape, { x: box.x + box.width * from, y: 0 }, { x: 1, y: 0 });
    return cut(right, { x: box.x + box.width * to, y: 0 }, { x: -1, y: 0 });
  }
  const above = cut(shape, { x: 0, y: -box.y - box.height * from }, { x: 0, y: -1 });
  return cut(above, { x: 0, y: -box.y - box.height * to }, { x: 0, y: 1 });
}

/** Returns pieces of at most a quarter turn, because each is made by two straight cuts. */
function sectors(shape: readonly Vec2[], box: Readonly<Rect>, { start, range, center }: Filling): Vec2[][] {
  const turn = Math.max(-1, Math.min(1, range));
  const from = Math.min(start, start + turn);
  const count = Math.ceil(Math.abs(turn) * 4);
  const middle = { x: box.x + box.width * center.x, y: -box.y - box.height * center.y };
  return Array.from({ length: count }, (_, i) => {
    const first = (from + (Math.abs(turn) * i) / count) * Math.PI * 2;
    const last = (from + (Math.abs(turn) * (i + 1)) / count) * Math.PI * 2;
    // Counter-clockwise on the screen, where y points down.
    const left = cut(shape, middle, { x: -Math.sin(first), y: -Math.cos(first) });
    return cut(left, middle, { x: Math.sin(last), y: Math.cos(last) });
  });
}

/** Returns the part of a convex shape on the side of a line to which `towards` points. */
function cut(shape: readonly Vec2[], on: Vec2, towards: Vec2): Vec2[] {
  const side = ({ x, y }: Vec2): number => (x - on.x) * towards.x + (y - on.y) * towards.y;
  const clipped: Vec2[] = [];
  shape.forEach((point, i) => {
    const next = shape[(i + 1) % shape.length];
    const pointSide = side(point);
    const nextSide = side(next);
    if (pointSide >= 0) clipped.push(point);
    if (pointSide >= 0 === nextSide >= 0) return;
    const share = pointSide / (pointSide - nextSide);
    clipped.push({ x: point.x + (next.x - point.x) * share, y: point.y + (next.y - point.y) * share });
  });
  return clipped;
}
