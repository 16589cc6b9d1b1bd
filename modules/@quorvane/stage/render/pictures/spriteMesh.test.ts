import { expect, test } from 'vitest';
import { SpriteFrame, Texture } from '../../assets';
import { filledMesh, type Mesh, slicedMesh, storedBox, tiledMesh } from './spriteMesh';

const BOX = { x: -100, y: -50, width: 200, height: 100 };
/** 40 × 40, of which the 10 outermost columns on the left are empty and not stored. */
const FRAME = new SpriteFrame(new Texture(100, 100), {
  rect: { x: 20, y: 60, width: 30, height: 40 },
  offset: { x: 10, y: 0 },
  originalSize: { width: 40, height: 40 },
  insets: { left: 15, top: 5, right: 5, bottom: 5 },
});

const across = ({ positions }: Mesh) => unique(positions.filter((_, i) => i % 2 === 0));
const down = ({ positions }: Mesh) => unique(positions.filter((_, i) => i % 2 === 1));
const unique = (values: number[]) => [...new Set(values.map(Math.round))].sort((a, b) => a - b);

/** The area of all triangles together. */
function area({ positions, indices }: Mesh): number {
  let sum = 0;
  for (let i = 0; i < indices.length; i += 3) {
    const [a, b, c] = [0, 1, 2].map((k) => ({
      x: positions[indices[i + k] * 2],
      y: positions[indices[i + k] * 2 + 1],
    }));
    sum += Math.abs((b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y));
  }
  return sum / 2;
}

test('a picture leaves room for its empty margin, unless its node has the trimmed size', () => {
  expect(storedBox(FRAME, BOX)).toEqual({ x: -50, y: -50, width: 150, height: 100 });
  expect(storedBox(FRAME, BOX, true)).toEqual({ x: -100, y: -50, width: 200, height: 100 });
});

test('a sliced picture keeps its borders, and shrinks them where they do not fit', () => {
  const mesh = slicedMesh(FRAME, BOX);
  expect([across(mesh), down(mesh)]).toEqual([
    [-90, -85, 95, 100],
    [-50, -45, 45, 50],
  ]);
  expect(across(slicedMesh(FRAME, { x: 0, y: 0, width: 10, height: 100 }))).toEqual([5, 8, 10]);
});

test('tiles begin in the lower left corner and end where the box does', () => {
  const mesh = tiledMesh(FRAME, { x: 0, y: 0, width: 75, height: 60 });
  expect([across(mesh), down(mesh)]).toEqual([
    [10, 40, 50, 75],
    [-60, -40, 0],
  ]);
  // The upper row is cut: it begins in the middle of the picture, which is at 80 of the texture's 100 pixels.
  const topCorner = mesh.positions.findIndex((y, i) => i % 2 === 1 && Math.round(y) === -60);
  expect(mesh.uvs[topCorner]).toBeCloseTo(0.8);
});

test.each([
  ['horizontal', 0, 0.5, 0.5],
  ['horizontal', 1, -0.25, 0.25],
  ['vertical', 0.5, 1, 0.5],
  ['radial', 0, 0.25, 0.25],
  ['radial', 0.5, -0.5, 0.5],
  ['radial', 0.1, 1, 1],
  ['radial', 0.1, 0, 0],
] as const)('a %s filling from %d with range %d shows %d of the picture', (type, start, range, share) => {
  const whole = new SpriteFrame(new Texture(100, 100));
  const mesh = filledMesh(whole, BOX, { type, start, range, center: { x: 0.5, y: 0.5 } });
  expect(area(mesh)).toBeCloseTo(share * 200 * 100);
});
