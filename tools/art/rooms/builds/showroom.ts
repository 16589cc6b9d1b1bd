import { build } from '#assets/rooms/art/design';
import { projection, spaces } from '#assets/rooms/art/space';
import { group, picture, withOwnIds } from '../../ui/draw';
import { place } from '../kit/solids';
import { type BuildName, solidsOf } from '.';

const [CELL, COLUMNS] = [210, 8];

/** Shows builds side by side with their names, for anybody who looks for one. */
export function showroom(names: readonly string[]): { width: number; height: number; body: string } {
  const space = projection(spaces.box);
  const cells = names.map((name, i) => {
    const solids = solidsOf(build(name as BuildName, 'teal', 'oak', 'mustard'));
    const { reach, draw } = place(solids, space, { at: space.onGround([0, -160]) });
    // A thing's foot is low in its cell, so it may reach further up than to its sides.
    const scale = Math.min(1, (CELL - 30) / 2 / Math.max(reach.x, reach.y * 0.62));
    const { svg } = picture(CELL, CELL, (ink) =>
      group({ move: `translate(${CELL / 2} ${CELL * 0.72}) scale(${scale})` }, draw(ink)),
    );
    const label = `<text x="${CELL / 2}" y="${CELL + 4}" font-size="15" text-anchor="middle" font-family="sans-serif">${name}</text>`;
    return `<g transform="translate(${(i % COLUMNS) * CELL} ${Math.floor(i / COLUMNS) * (CELL + 16)})">${withOwnIds(svg, `b${i}`)}${label}</g>`;
  });
  return {
    width: COLUMNS * CELL,
    height: Math.ceil(names.length / COLUMNS) * (CELL + 16) + 8,
    body: cells.join(''),
  };
}
