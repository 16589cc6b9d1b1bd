import type { CeilingLook, WallsLook } from '#assets/rooms/art/look';
import { paints } from '#assets/rooms/art/paints';
import { disc, group, type Ink, path, polygon, round } from '../../ui/draw';
import { blossom } from './plants';
import { dice, times } from './scatter';
import { fillPatch, line, nearness, patch, reach, type Surface, shell, surfaces, wallHeight } from './shell';

/** A wall to be covered, with its surface and its length. */
interface Wall {
  at: Surface;
  length: number;
  /** Returns the size of small things at this place. */
  size(along: number): number;
}

const walls: Wall[] = [
  { at: surfaces.left, length: reach.left, size: nearness },
  { at: surfaces.back, length: shell.side, size: () => 1 },
];

const TOP = wallHeight;
/** Height of the panelling on the lower part of a wall. */
const PANEL = 138;

/** Draws the pattern of a wall above the height `from`. */
type Pattern = (wall: Wall, look: WallsLook, from: number) => string;

const stripes: Pattern = ({ at, length }, { paint, accent }, from) => {
  const tone = accent ? paints[accent][1] : paints[paint][0];
  return times(Math.ceil(length / 96), (i) => {
    const x = i * 96 + 24;
    return [
      fillPatch(at, [x, from, Math.min(x + 48, length), TOP], tone, 0.55),
      path(line(at, x + 62, from, x + 62, TOP), { stroke: tone, thick: 3, opacity: 0.5 }),
    ].join('');
  }).join('');
};

/** Something small in staggered rows. */
const sown =
  (draw: (x: number, y: number, size: number, look: WallsLook, i: number) => string): Pattern =>
  ({ at, length, size }, look, from) =>
    times(Math.ceil((TOP - from) / 62), (row) =>
      times(Math.floor(length / 92), (i) => {
        const along = i * 92 + (row % 2 ? 70 : 24);
        const [x, y] = at(along, from + 34 + row * 62);
        return along < length ? draw(round(x), round(y), size(along), look, i + row) : '';
      }).join(''),
    ).join('');

const dots = sown((x, y, size, { paint, accent }) =>
  disc(x, y, round(7 * size), { fill: accent ? paints[accent][1] : paints[paint][0], opacity: 0.75 }),
);

const flowers = sown((x, y, size, { paint, accent }, i) => {
  const petal = accent ? paints[accent][i % 2] : paints[paint][0];
  const leaf = `M${x} ${y}q${14 * size} ${8 * size} ${20 * size} ${22 * size}M${x} ${y}q${-14 * size} ${8 * size} ${-18 * size} ${20 * size}`;
  return group(
    { opacity: 0.85 },
    path(leaf, { stroke: '#7fb078', thick: round(4 * size) }),
    blossom(x, y, round(12 * size), petal!),
  );
});

/** Rows of tiles or bricks of this size. */
const courses = (height: number, width: number): Pattern => {
  // Both walls share one series. With two, they would begin with the same tones.
  const { one } = dice(11);
  return ({ at, length }, { paint }, from) => {
    const [light, base, deep] = paints[paint];
    return times(Math.ceil((TOP - from) / height), (row) =>
      times(Math.ceil(length / width) + 1, (i) => {
        const x = i * width - (row % 2 ? width / 2 : 0);
        const y = from + row * height;
        const box = [
          Math.max(0, x + 2.5),
          y + 2.5,
          Math.min(length, x + width - 2.5),
          Math.min(TOP, y + height - 2.5),
        ] as const;
        if (box[0] >= box[2]) return '';
        const shine = [box[0] + 4, box[3] - 7, box[2] - 4, box[3] - 3] as const;
        return fillPatch(at, box, one([light, base, base, deep]), 0.75) + fillPatch(at, shine, '#fff', 0.25);
      }).join(''),
    ).join('');
  };
};

const boards: Pattern = ({ at, length }, { paint }, from) => {
  const [light, , deep] = paints[paint];
  return times(Math.ceil(length / 58), (i) =>
    [
      path(line(at, i * 58, from, i * 58, TOP), { stroke: deep, thick: 4, opacity: 0.5 }),
      path(line(at, i * 58 + 5, from, i * 58 + 5, TOP), { stroke: light, thick: 4, opacity: 0.8 }),
    ].join(''),
  ).join('');
};

/** Paper that has come off, and the plaster below it. */
const peeling: Pattern = ({ at, length }, _look, from) =>
  [0.18, 0.52, 0.84]
    .map((share, i) => {
      const x = length * share;
      const y = from + 150 + ((i * 97) % 160);
      const d = polygon([
        at(x, y),
        at(x + 62, y + 26),
        at(x + 92, y - 40),
        at(x + 44, y - 78),
        at(x - 14, y - 48),
      ]);
      return path(d, { fill: '#e6d6bf' }) + path(d, { stroke: '#7a6450', thick: 4, opacity: 0.5 });
    })
    .join('');

const patterns: Record<WallsLook['kind'], Pattern> = {
  stripes,
  dots,
  flowers,
  boards,
  tiles: courses(62, 124),
  bricks: courses(34, 88),
  plain: () => '',
  peeling: (wall, look, from) => stripes(wall, look, from) + peeling(wall, look, from),
};

/** Wooden panels up to the height of a chair's back. */
function panelling({ at, length }: Wall, paint: keyof typeof paints): string {
  const [light, base, deep] = paints[paint];
  const fields = times(Math.ceil(length / 128), (i) => {
    const [x, end] = [i * 128 + 18, Math.min(length, i * 128 + 110)];
    return x >= end
      ? ''
      : [
          fillPatch(at, [x, 34, end, PANEL - 24], deep, 0.35),
          fillPatch(at, [x + 5, 34, end, PANEL - 30], light, 0.7),
        ].join('');
  });
  return [
    fillPatch(at, [0, 0, length, PANEL], base),
    ...fields,
    fillPatch(at, [0, PANEL - 8, length, PANEL + 6], light),
    fillPatch(at, [0, PANEL - 14, length, PANEL - 8], deep, 0.5),
  ].join('');
}

/** The left half of the walls, with the skirting board and the moulding under the ceiling. */
export function roomWalls(ink: Ink, look: WallsLook): string {
  const [light, base, deep] = paints[look.paint];
  const trim = paints[look.trim ?? 'white'];
  const from = look.panel ? PANEL : 0;
  const covered = walls.map((wall) => {
    const { at, length } = wall;
    // Beginning at -4, the surfaces overlap in the corner and in the middle, where a gap would show.
    return [
      path(patch(at, -4, 0, length, TOP), { fill: ink.down(base, light, base) }),
      patterns[look.kind](wall, look, from),
      look.panel ? panelling(wall, look.panel) : '',
      fillPatch(at, [-4, 0, length, 24], trim[1]),
      fillPatch(at, [-4, 19, length, 25], trim[0]),
      fillPatch(at, [-4, TOP - 18, length, TOP], trim[1]),
      fillPatch(at, [-4, TOP - 24, length, TOP - 18], trim[2], 0.6),
    ].join('');
  });
  const shade = look.isOld ? '#5a4030' : deep;
  return [
    ...covered,
    // Shade on the side wall, in the corner and below the ceiling.
    fillPatch(surfaces.left, [0, 0, reach.left, TOP], shade, 0.2),
    path(patch(surfaces.left, 0, 0, 120, TOP), { fill: ink.across(`${shade}/0`, `${shade}/0.45`) }),
    path(patch(surfaces.back, shell.side, 0, shell.side - 130, TOP), {
      fill: ink.across(`${shade}/0.35`, `${shade}/0`),
    }),
    path(patch(surfaces.back, 0, TOP - 90, shell.side, TOP), {
      fill: ink.down(`${shade}/0.3`, `${shade}/0`),
    }),
  ].join('');
}

const { top } = surfaces;

/** The left half of the ceiling. */
export function ceiling(ink: Ink, { kind, paint, accent }: CeilingLook): string {
  const [light, base, deep] = paints[paint];
  const beam = paints[accent ?? paint];
  const far = reach.top;
  const beams = [0, 300, 600, 860].map((x) =>
    [
      fillPatch(top, [x - 34, 0, x + 34, far], beam[1]),
      fillPatch(top, [x - 34, 0, x - 20, far], beam[2]),
      fillPatch(top, [x + 24, 0, x + 34, far], beam[0]),
    ].join(''),
  );
  const ribs = [260, 560, 800].map((depth) => fillPatch(top, [-20, depth, 900, depth + 44], beam[1]));
  const boardsAlong = times(15, (i) =>
    path(line(top, i * 60, 0, i * 60, far), { stroke: deep, thick: 3, opacity: 0.4 }),
  );
  const cracks = path('M-300 -470l-50 -26l18 -22l-60 -20M-760 -440l-44 -30l30 -18', {
    stroke: '#6a5340',
    thick: 5,
    opacity: 0.6,
  });
  const parts: Record<CeilingLook['kind'], string[]> = {
    plain: [fillPatch(top, [-20, 90, 640, 106], deep, 0.25), fillPatch(top, [-20, 106, 640, 118], light)],
    beams,
    coffers: [...ribs, ...beams],
    boards: boardsAlong,
    cracked: [cracks],
  };
  return [
    path(patch(top, -20, 0, 840, far), { fill: ink.down(light, base) }),
    ...parts[kind],
    path(patch(top, -20, 0, 840, 200), { fill: ink.down(`${deep}/0`, `${deep}/0.4`) }),
  ].join('');
}
