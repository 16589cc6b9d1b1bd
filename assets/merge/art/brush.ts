import type { Layer, Look } from './look';

/** The name of an emoji or custom shape, or a layer that also says how it is drawn. */
export type Thing = string | Layer;
/** One level of a line: an object, several from back to front, or a finished look. */
export type Entry = Thing | readonly Thing[] | Look;
/** The looks of a line's items, lowest level first. */
export type Row = readonly Entry[];

export const cardboard = '#d6a066';
export const wood = '#c08148';
export const violet = '#9a78f2';
export const green = '#5fbf5a';
export const blue = '#4fa5f2';
export const pink = '#ff86ac';
export const orange = '#fa8428';
export const red = '#ee5a5f';
export const teal = '#2fb5aa';
export const gold = '#ffc533';
export const yellow = '#ffd84d';
export const steel = '#b3bbd6';
export const bronze = '#d28a54';
export const snow = '#eaf4ff';

const asLayer = (thing: Thing): Layer => (typeof thing === 'string' ? { name: thing } : thing);

const isLook = (entry: Entry): entry is Look => typeof entry === 'object' && 'layers' in entry;

export function toLook(entry: Entry): Look {
  if (isLook(entry)) return entry;
  return { layers: Array.isArray(entry) ? entry : [entry as Thing] };
}

/** A custom shape, and what stands in it. */
export const own = (name: string, paint: string, ...holds: Thing[]): Layer =>
  holds.length ? { name: `:${name}`, paint, holds } : { name: `:${name}`, paint };

/** Puts the middle of a thing at a place. `scale` and `turn` come on top of its own. */
export const at = (thing: Thing, x: number, y: number, scale = 1, turn = 0): Layer => {
  const layer = asLayer(thing);
  return { ...layer, x, y, scale: scale * (layer.scale ?? 1), turn: turn + (layer.turn ?? 0) };
};

export const sized = (thing: Thing, scale: number): Layer => ({ ...asLayer(thing), scale });
export const tint = (thing: Thing, colour: string): Layer => ({ ...asLayer(thing), tint: colour });
export const hue = (thing: Thing, degrees: number): Layer => ({ ...asLayer(thing), hue: degrees });

type Spot = readonly [x: number, y: number, scale: number, turn?: number];

const spread = (spots: readonly Spot[], things: readonly Thing[]) =>
  things.map((thing, i) => at(thing, ...spots[i]!));

const heaps: Record<number, readonly Spot[]> = {
  2: [
    [0.34, 0.4, 0.66],
    [0.65, 0.62, 0.66],
  ],
  3: [
    [0.5, 0.3, 0.58],
    [0.3, 0.67, 0.58],
    [0.7, 0.67, 0.58],
  ],
  4: [
    [0.5, 0.25, 0.5],
    [0.25, 0.52, 0.5],
    [0.75, 0.52, 0.5],
    [0.5, 0.76, 0.5],
  ],
  5: [
    [0.32, 0.3, 0.46],
    [0.68, 0.3, 0.46],
    [0.22, 0.68, 0.46],
    [0.78, 0.68, 0.46],
    [0.5, 0.58, 0.5],
  ],
};

/** Several things side by side, each clearly visible. */
export const heap = (...things: Thing[]) => spread(heaps[things.length]!, things);

const openings: Record<number, readonly Spot[]> = {
  1: [[0.5, 0.33, 0.62]],
  2: [
    [0.33, 0.36, 0.54, -8],
    [0.67, 0.33, 0.54, 8],
  ],
  3: [
    [0.26, 0.39, 0.48, -12],
    [0.74, 0.39, 0.48, 12],
    [0.5, 0.28, 0.54],
  ],
  4: [
    [0.3, 0.24, 0.42, -8],
    [0.7, 0.24, 0.42, 8],
    [0.24, 0.42, 0.42, -8],
    [0.76, 0.42, 0.42, 8],
  ],
};

/** Things that look out of an open container. */
export const full = (name: string, paint: string, ...things: Thing[]) =>
  own(name, paint, ...spread(openings[things.length]!, things));

const piles: Record<number, readonly Spot[]> = {
  2: [
    [0.32, 0.33, 0.62, -10],
    [0.68, 0.3, 0.62, 10],
  ],
  3: [
    [0.24, 0.37, 0.56, -14],
    [0.76, 0.37, 0.56, 14],
    [0.5, 0.25, 0.62],
  ],
};

/** Things piled high enough to show above their container. */
export const brimming = (name: string, paint: string, ...things: Thing[]) =>
  own(name, paint, ...spread(piles[things.length]!, things));

/** Things that look out of a container from the emoji set, which is drawn a little lower and smaller. */
export const inside = (container: Thing, ...things: Thing[]): Layer[] => [
  ...spread(openings[things.length]!, things),
  at(container, 0.5, 0.64, 0.74),
];

/** A picture on the front of a box. */
export const mark = (container: Thing, sign: Thing, y = 0.66, scale = 0.42): Layer[] => [
  asLayer(container),
  at(sign, 0.5, y, scale),
];

/** A closed chest with some of its things lying on the lid. */
export const heaped = (paint: string, ...things: Thing[]): Layer[] => [
  ...spread(openings[things.length]!, things).map((thing) => at(thing, thing.x!, thing.y! - 0.1, 0.86)),
  at(own('chest', paint), 0.5, 0.61, 0.82),
];

/** Something small in the lower left corner, as the board's badge covers the right one. */
export const beside = (main: Entry, small: Thing, scale = 0.46): Thing[] => [
  ...toLook(main).layers,
  at(small, 0.23, 0.76, scale),
];

/** A treasure, with light behind it and glints over it. */
export const treasure = (entry: Entry, glow = '#ffd95a', sparkle = 3): Look => ({
  ...toLook(entry),
  glow,
  sparkle,
});

export const glinting = (entry: Entry, sparkle = 1): Look => ({ ...toLook(entry), sparkle });

/** The whole picture, scaled down around its middle. */
export const small = (entry: Entry, by = 0.82): Layer[] =>
  toLook(entry).layers.map((thing) => {
    const layer = asLayer(thing);
    const near = (place = 0.5) => 0.5 + (place - 0.5) * by;
    return { ...layer, x: near(layer.x), y: near(layer.y), scale: (layer.scale ?? 1) * by };
  });

/** The picture on a coloured disc. */
export const plated = (entry: Entry, paint: string, frame?: string): Look => ({
  ...toLook(entry),
  layers: small(entry, 0.7),
  plate: frame ? { paint, frame } : { paint },
});
