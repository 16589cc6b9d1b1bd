import type { FloorLook } from '#assets/rooms/art/look';
import { paints } from '#assets/rooms/art/paints';
import { group, type Ink, oval, path, polygon } from '../../ui/draw';
import { dice, times } from './scatter';
import { fillPatch, line, patch, reach, shell, surfaces } from './shell';

const { ground } = surfaces;
const DEPTH = reach.ground;
/** From the middle to the side wall. */
const WIDTH = shell.side;

type Kind = FloorLook['kind'];

/**
 * Returns whether something that begins at this place has to be drawn. resvg crashes on translucent shapes
 * far outside the picture.
 */
const isSeen = (across: number, depth: number) => {
  const [x, y] = ground(across, depth);
  return x > -1400 && y < 760;
};

const shades = ({ paint }: FloorLook) => paints[paint];

/** Boards that run towards the viewer. */
function planks(look: FloorLook): string {
  const [light, base, deep] = shades(look);
  const { between, one, next } = dice(7);
  const board = 76;
  return times(Math.ceil(WIDTH / board), (i) => {
    const from = i * board;
    const cuts = [0, between(120, 420), between(520, 760), DEPTH];
    const parts = cuts.slice(1).map((end, part) => {
      const tone = one([light, base, base, deep]);
      return !isSeen(from, cuts[part]!)
        ? ''
        : fillPatch(ground, [from, cuts[part]!, from + board, end], tone, 0.3 + next() * 0.25);
    });
    const gaps = cuts.slice(1, -1).map((cut) => line(ground, from, cut, from + board, cut));
    return [
      ...parts,
      path(line(ground, from, 0, from, DEPTH) + gaps.join(''), { stroke: deep, thick: 3, opacity: 0.55 }),
      path(line(ground, from + 5, 0, from + 5, DEPTH), { stroke: '#fff', thick: 2, opacity: 0.22 }),
    ].join('');
  }).join('');
}

/** Short boards laid in arrows. */
function herringbone(look: FloorLook): string {
  const [light, base, deep] = shades(look);
  const [width, length, rise] = [100, 46, 52];
  const columns = times(Math.ceil(WIDTH / width), (column) =>
    times(Math.ceil(DEPTH / length) + 2, (row) => {
      const x = column * width;
      const slant = column % 2 ? -rise : rise;
      const onFloor = (y: number) => Math.min(DEPTH, Math.max(0, y));
      const y = row * length - (slant > 0 ? rise : 0);
      if (!isSeen(x, onFloor(y))) return '';
      const corners = [
        ground(x, onFloor(y)),
        ground(x + width, onFloor(y + slant)),
        ground(x + width, onFloor(y + slant + length)),
        ground(x, onFloor(y + length)),
      ];
      const tone = [light, base, light, deep, base][(row * 2 + column * 3) % 5]!;
      return path(polygon(corners), { fill: tone, opacity: 0.36, stroke: deep, thick: 1.6 });
    }).join(''),
  );
  return columns.join('');
}

/** Square stones, in two colours if the look has an accent. */
function tiles(look: FloorLook): string {
  const [light, base, deep] = shades(look);
  const size = look.kind === 'checks' ? 118 : 156;
  const other = look.accent ? paints[look.accent] : undefined;
  const seen = times(Math.ceil(DEPTH / size), (row) =>
    times(Math.ceil(WIDTH / size) + 1, (column) => {
      // The first column lies across the middle of the room, where the picture is mirrored.
      const x = (column - 0.5) * size;
      if (!isSeen(x, row * size)) return '';
      const box = [x + 3, row * size + 3, x + size - 3, (row + 1) * size - 3] as const;
      const isOther = (row + column) % 2 === 1;
      const tone = isOther && other ? other[1] : (row * 7 + column * 3) % 4 ? base : light;
      const glint = [x + 12, row * size + 8, x + size * 0.55, row * size + 16] as const;
      return fillPatch(ground, box, tone) + fillPatch(ground, glint, '#fff', 0.35);
    }).join(''),
  );
  return path(patch(ground, -90, 0, WIDTH, DEPTH), { fill: deep, opacity: 0.6 }) + seen.join('');
}

/** The stains and cracks of an old floor. */
function wear(ink: Ink): string {
  const { between } = dice(23);
  const cracks = times(9, () => {
    const [x, y] = ground(between(60, 900), between(60, 700));
    return `M${x} ${y}l${between(-30, -12)} ${between(6, 12)}l${between(-8, 14)} ${between(8, 14)}l${between(-40, -20)} ${between(4, 10)}`;
  });
  return [
    oval(-420, 300, 300, 60, { fill: '#5a4030', opacity: 0.28, filter: ink.blur(16) }),
    oval(-900, 470, 240, 60, { fill: '#5a4030', opacity: 0.25, filter: ink.blur(16) }),
    path(cracks.join(''), { stroke: '#4e3828', thick: 3, opacity: 0.4 }),
  ].join('');
}

const patterns: Record<Kind, (look: FloorLook) => string> = { planks, herringbone, tiles, checks: tiles };

/** The left half of a floor; light falls on its middle, and it darkens towards the wall. */
export function floor(ink: Ink, look: FloorLook): string {
  const [light, base, deep] = shades(look);
  const edge = patch(ground, -20, 0, WIDTH, DEPTH);
  return group(
    // Otherwise the last boards and tiles would cover the lower end of the side wall.
    { clip: ink.clip(`<path d="${edge}"/>`) },
    path(edge, { fill: ink.down(base, light, base) }),
    patterns[look.kind](look),
    look.isOld ? wear(ink) : '',
    oval(0, 330, 760, 170, { fill: ink.round('#fff7da/0.42', '#fff7da/0.2', '#fff7da/0') }),
    path(patch(ground, -20, 0, WIDTH, 90), { fill: ink.down(`${deep}/0.6`, `${deep}/0`) }),
    path(patch(ground, 640, 0, WIDTH, DEPTH), { fill: ink.across(`${deep}/0.5`, `${deep}/0`), opacity: 0.7 }),
  );
}
