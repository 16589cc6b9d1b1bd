import type { Paint } from '#assets/rooms/art/paints';
import type { Point } from '#assets/rooms/art/space';
import { path, polygon } from '../../ui/draw';
import { block, type Solid } from './kit';

export const straw: Paint = ['#ffe9a0', '#f0c455', '#bf8a2e'];

/** A bale of straw with loose stalks, tied up with string. */
export function bale([x, y, z]: Point, [width, height, depth]: Point, string: Paint): Solid {
  const body = block([x, y, z], [width, height, depth], straw, 3);
  const strings = [-1, 1].flatMap((side) => [
    block([x + side * width * 0.24, y + 1, z + depth / 2], [3.4, height - 1, 1], string, 0.5),
    block([x + side * width * 0.24, y + height, z], [3.4, 0.8, depth], string, 0.3),
  ]);
  return {
    ...body,
    draw(pen) {
      /** Stalks on one side of the bale. Some stick out at its edges. */
      const stalks = (spot: (along: number, across: number) => Point) =>
        [0, 1].map((tone) => {
          const lines = Array.from({ length: 22 }, (_, i) => {
            const [from, at] = [
              ((i * 37 + tone * 17) % 100) / 110 - 0.53,
              ((i * 61 + tone * 31) % 100) / 100,
            ];
            return polygon([
              pen.to(...spot(from, at)),
              pen.to(...spot(from + 0.16, at + ((i % 5) - 2) * 0.035)),
            ]);
          });
          return path(lines.join(''), { stroke: straw[tone * 2], thick: 1.5 * pen.scale(x, y, z) });
        });
      const side = pen.eye[0] > x ? 0.5 : -0.5;
      return [
        body.draw(pen),
        ...(Math.abs(pen.eye[0] - x) > width / 2
          ? stalks((u, v) => [x + side * width, y + v * height, z + u * depth])
          : []),
        ...stalks((u, v) => [x + u * width, y + height, z + (v - 0.5) * depth]),
        ...stalks((u, v) => [x + u * width, y + v * height, z + depth / 2]),
        ...strings.map((part) => part.draw(pen)),
      ].join('');
    },
  };
}
