import { expect, test } from 'vitest';
import { projection, type Space, spaces } from '#assets/rooms/art/space';
import { facesOf } from './surfaces';

test.each(Object.entries<Space>(spaces))(
  'the front edge of the ceiling of "%s" is above the whole picture of 1280 × 720 units',
  (_, space) => {
    const { toPicture } = projection(space);
    const { at, from, to } = facesOf(space).find(({ name }) => name === 'ceiling')!;
    const edge = [from[0], to[0]].map((u) => toPicture(at(u, to[1])));
    expect(Math.min(...edge.map(([, y]) => y))).toBeGreaterThanOrEqual(360);
    expect(edge[0]![0]).toBeLessThan(-640);
    expect(edge[1]![0]).toBeGreaterThan(640);
  },
);
