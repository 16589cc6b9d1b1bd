import { ISLAND, layOut } from '#assets/kit/dice-board/places';
import { type Paint, paints } from '#assets/rooms/art/paints';
import { AutumnBoardGameField } from '#scripts/configs/board-game/games/autumn';
import { DefaultBoardGameField } from '#scripts/configs/board-game/games/default';
import { SpringBoardGameField } from '#scripts/configs/board-game/games/spring';
import { SummerBoardGameField } from '#scripts/configs/board-game/games/summer';
import { WinterBoardGameField } from '#scripts/configs/board-game/games/winter';
import type { FieldCell } from '#scripts/configs/board-game/SeasonBoard';
import { moved, type Solid } from '../rooms/kit/solids';
import { repeatable } from '../rooms/shapes/scatter';
import { box, disc, group, type Ink, oval, type Picture, path, picture, round } from '../ui/draw';
import { flat, SIDE, stand } from './isometric';
import { fir, pumpkin, thing, tree } from './masonry';

/** The colours and plants of a dice board's island. */
interface Season {
  field: readonly FieldCell[];
  water: readonly [top: string, bottom: string];
  lawn: readonly [light: string, deep: string];
  /** The island's edge, and what is below it. */
  edge: string;
  earth: readonly [light: string, deep: string];
  path: string;
  /** What grows on a spot that is free; `i` counts the spots. */
  grow(i: number): Solid[];
  /** Lies scattered on the lawn. */
  dots: readonly string[];
}

const at = (solids: Solid[], east: number, north: number): Solid[] =>
  moved(solids, [east * SIDE, 0, -north * SIDE]);
const pick = <Item>(i: number, ...list: readonly Item[]): Item => list[i % list.length]!;

const gold: Paint = ['#ffd98a', '#f5b041', '#cf8426'];
const amber: Paint = ['#ffb877', '#ee7f3c', '#bd5526'];
const ruby: Paint = ['#f79a86', '#d95a48', '#a33a35'];
const blossom: Paint = ['#ffe6ef', '#f9b7cd', '#dd86a6'];

const seasons: Readonly<Record<string, Season>> = {
  autumn: {
    field: AutumnBoardGameField,
    water: ['#8fcbd0', '#5fa9bb'],
    lawn: ['#d9d372', '#b3b950'],
    edge: '#e9e59a',
    earth: ['#b98350', '#855632'],
    path: '#f0d9a0',
    grow: (i) =>
      pick(
        i,
        [...tree(-14, 6, 1.5, amber), ...tree(22, -14, 1.2, gold)],
        [...tree(4, -6, 1.7, gold), pumpkin(24, 26, 26)],
        [...tree(-12, -10, 1.5, ruby), ...tree(20, 12, 1.1, amber), thing('mushroom', -16, 32, 22)],
        [pumpkin(-8, 4, 34), pumpkin(20, 16, 24), thing('sheaf-of-rice', 14, -18, 40)],
      ),
    dots: ['#e8853a', '#f6c04e', '#d95a48'],
  },
  spring: {
    field: SpringBoardGameField,
    water: ['#9fe2e6', '#66c3d6'],
    lawn: ['#b7e27c', '#86c85b'],
    edge: '#d6f2a0',
    earth: ['#c39a68', '#8e6640'],
    path: '#f6e8bd',
    grow: (i) =>
      pick(
        i,
        [...tree(-10, 0, 1.6, blossom), thing('tulip', 22, 20, 28)],
        [...tree(6, -8, 1.3, paints.grass), thing('hibiscus', -18, 24, 24), thing('tulip', 12, 30, 28)],
        [...tree(-12, -12, 1.2, blossom), ...tree(20, 10, 1.5, blossom)],
        [thing('sunflower', -10, 10, 34), thing('tulip', 10, 20, 30), thing('rabbit', 16, -10, 34)],
      ),
    dots: ['#ffffff', '#ffb3cc', '#fff08a'],
  },
  summer: {
    field: SummerBoardGameField,
    water: ['#6fdcec', '#2fb0dc'],
    lawn: ['#fdebb4', '#f3d48a'],
    edge: '#fff6d2',
    earth: ['#dcb373', '#b08048'],
    path: '#fff8e2',
    grow: (i) =>
      pick(
        i,
        [thing('palm-tree', 0, 0, 104), thing('coconut', 20, 24, 18)],
        [...tree(0, -10, 1.4, paints.green), thing('hibiscus', 20, 22, 26)],
        [thing('palm-tree', -14, -8, 84), thing('beach-with-umbrella', 18, 20, 46)],
        [thing('spiral-shell', -8, 14, 26), thing('crab', 18, 6, 32), thing('palm-tree', 0, -26, 74)],
      ),
    dots: ['#ffffff', '#f4a98a', '#e6c27a'],
  },
  winter: {
    field: WinterBoardGameField,
    water: ['#bfe3f5', '#86bfe3'],
    lawn: ['#ffffff', '#dcebf8'],
    edge: '#ffffff',
    earth: ['#a9c6e2', '#7396c0'],
    path: '#e9dcc8',
    grow: (i) =>
      pick(
        i,
        [...fir(-12, 0, 1.6), ...fir(20, -14, 1.2)],
        [...fir(4, -8, 1.8), thing('snowman', 18, 26, 36)],
        [...fir(-12, -12, 1.3), ...fir(20, 12, 1.5)],
        [thing('deer', 0, 8, 48), ...fir(16, -22, 1.3)],
      ),
    dots: ['#cfe4f6', '#b9d6ee', '#ffffff'],
  },
  default: {
    field: DefaultBoardGameField,
    water: ['#9bd8f0', '#5fb3dd'],
    lawn: ['#a9da83', '#79bd5f'],
    edge: '#cdeea6',
    earth: ['#bd8a5a', '#855b38'],
    path: '#f3e0b2',
    grow: (i) =>
      pick(
        i,
        [...tree(-12, 0, 1.6), ...tree(22, -12, 1.2, paints.grass)],
        [...tree(0, -8, 1.7, paints.sage), thing('sunflower', 18, 24, 30)],
        [...tree(-12, -12, 1.2), ...tree(18, 14, 1.4)],
      ),
    dots: ['#ffffff', '#ffe27a', '#ffb3cc'],
  },
};

/** Where the middle of the ring of cells lies in the island's picture. */
const MIDDLE = { x: ISLAND.width / 2, y: ISLAND.height / 2 + ISLAND.y };
/** How much of the earth is visible below the island's edge. */
const DEEP = 34;

/** Returns free places inside the ring that don't hide a cell, as (east, north) from its middle. */
function freeSpots(field: readonly FieldCell[]): (readonly [number, number])[] {
  const cells = layOut(field);
  // A building stands behind its cell.
  const plots = field.flatMap(({ id, buildingType }) => {
    const cell = cells.find((one) => one.id === id)!;
    return buildingType ? [{ east: cell.east - 1, north: cell.north + 1 }] : [];
  });
  const occupied = [...cells, ...plots];
  const isTaken = (east: number, north: number) =>
    occupied.some((one) => Math.abs(one.east - east) < 0.6 && Math.abs(one.north - north) < 0.6);
  // The spots lie in the same grid as the cells.
  const [{ east: e0, north: n0 }] = cells as [(typeof cells)[0]];
  const spots: (readonly [number, number])[] = [];
  for (let i = -10; i <= 10; i++)
    for (let j = -10; j <= 10; j++) {
      const [east, north] = [e0 + i, n0 + j];
      // The dice roll in the middle.
      const isMiddle = Math.abs(east + north) < 2.7 && Math.abs(north - east) < 2.3;
      if (isTaken(east, north) || isMiddle) continue;
      // Trees must not hide the cells behind them.
      if (isTaken(east - 1, north + 1)) continue;
      if (isInside(cells, east, north)) spots.push([east, north]);
    }
  return spots;
}

/** Returns whether a place is inside the ring: then the ring passes an odd number of times east of it. */
function isInside(ring: readonly { east: number; north: number }[], east: number, north: number): boolean {
  let isIn = false;
  for (const [i, a] of ring.entries()) {
    const b = ring.at(i - 1)!;
    if (
      a.north > north !== b.north > north &&
      east < ((b.east - a.east) * (north - a.north)) / (b.north - a.north) + a.east
    )
      isIn = !isIn;
  }
  return isIn;
}

/** Returns triples of random numbers from 0 to 1. */
const scatter = (count: number, seed: number) => {
  const next = repeatable(seed);
  return Array.from({ length: count }, () => [next(), next(), next()] as const);
};

const island = ({ field, lawn, edge, earth, path: paving, grow, dots }: Season): Picture =>
  picture(ISLAND.width, ISLAND.height, (ink) => {
    const cells = layOut(field);
    const spot = ({ east, north }: { east: number; north: number }) => `${east * SIDE} ${-north * SIDE}`;
    const ring = `M${cells.map(spot).join('L')}Z`;
    const plots = field.flatMap(({ id, buildingType }) => {
      const cell = cells.find((one) => one.id === id)!;
      return buildingType ? [`M${spot(cell)}L${spot({ east: cell.east - 1, north: cell.north + 1 })}`] : [];
    });
    const land = ring + plots.join('');
    /**
     * Lays shapes on the ground, this far below the lawn. Their 0/0 is the middle of the ring. As
     * `flat` would put 50/50 there, they are moved by that much.
     */
    const lying = (down: number, ...shapes: string[]) =>
      group({ move: `${flat(MIDDLE.x, MIDDLE.y + down)} translate(50 50)` }, ...shapes);
    const whole = (thick: number, fill: string, opacity = 1) =>
      path(land, { fill, stroke: fill, thick, opacity });
    const grown = freeSpots(field).flatMap(([east, north], i) => at(grow(i), east, north));
    const speckles = scatter(150, 11).map(([a, b, c], i) => {
      const [east, north] = [(a - 0.5) * 9, (b - 0.5) * 9];
      if (!isInside(cells, east, north)) return '';
      return disc(round(east * SIDE), round(-north * SIDE), round(2.5 + c * 4), {
        fill: pick(i, ...dots),
        opacity: 0.85,
      });
    });
    return [
      // Foam around the island, its earth, the lawn, and the path below the cells.
      lying(DEEP + 16, whole(310, '#ffffff', 0.25)),
      lying(DEEP + 10, whole(278, '#ffffff', 0.4)),
      ...Array.from({ length: DEEP / 2 }, (_, i) =>
        lying(DEEP - i * 2, whole(250, i < 5 ? earth[1] : earth[0])),
      ),
      lying(0, whole(250, edge)),
      lying(0, whole(234, ink.down(...lawn))),
      lying(0, ...speckles),
      lying(0, path(ring, { stroke: '#5a3015', thick: 134, opacity: 0.08 })),
      lying(0, path(ring, { stroke: paving, thick: 122 })),
      group({ move: `translate(${MIDDLE.x} ${MIDDLE.y})` }, stand(grown).draw(ink)),
    ];
  });

const waves = (ink: Ink, [top, bottom]: readonly [string, string]): string[] => [
  box(0, 0, 2048, 1152, 0, { fill: ink.down(top, bottom) }),
  ...scatter(80, 5).map(([a, b, c]) => {
    const [x, y, w] = [round(a * 2048), round(b * 1152), round(26 + c * 50)];
    return path(`M${x - w} ${y}Q${x - w / 2} ${y - 11} ${x} ${y}T${x + w} ${y}`, {
      stroke: '#fff',
      thick: 6,
      opacity: round(0.14 + c * 0.2),
    });
  }),
  oval(1024, 420, 1100, 520, { fill: ink.round('#fff/0.35', '#fff/0') }),
  box(0, 0, 2048, 1152, 0, { fill: ink.round('#fff/0', '#fff/0', '#17395c/0.3') }),
];

export const groundPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(seasons).flatMap(([name, season]) => [
      [`${name}/island`, island(season)],
      [`${name}/water`, picture(2048, 1152, (ink) => waves(ink, season.water))],
    ]),
  );
