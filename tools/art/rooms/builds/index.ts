import type { BuildLook } from '#assets/rooms/art/design';
import type { Kinds } from '#assets/rooms/art/look';
import { paints } from '#assets/rooms/art/paints';
import { beds } from './beds';
import { boudoir } from './boudoir';
import { instruments } from './instruments';
import { type Build, type Builds, flat, prop, type Solid } from './kit';
import { kitchen } from './kitchen';
import { lights } from './lights';
import { mess } from './mess';
import { ornaments } from './ornaments';
import { outdoors } from './outdoors';
import { party } from './party';
import { seats } from './seats';
import { site } from './site';
import { storage } from './storage';
import { tables } from './tables';
import { textiles } from './textiles';

/** Builds made of solids. Each family has its own file. */
const solid = {
  ...beds,
  ...boudoir,
  ...instruments,
  ...kitchen,
  ...lights,
  ...mess,
  ...ornaments,
  ...outdoors,
  ...party,
  ...seats,
  ...site,
  ...storage,
  ...tables,
  ...textiles,
};

/**
 * Drawings without depth from `furniture`, seen from the front. `height` is in centimetres, and so is `lift`,
 * the height at which the drawing's origin lies. `scale` is the size of the drawing's units.
 */
const drawn = {
  houseplant: { height: 165 },
  shrub: { height: 125 },
  gardenFigure: { height: 120, scale: 0.42 },
  lantern: { height: 155 },
  mirror: { height: 130, lift: 65 },
  hanging: { height: 130, lift: -4 },
  wallLamp: { height: 90, lift: 45 },
  fireplace: { height: 165 },
  tv: { height: 150 },
  aquarium: { height: 165 },
  catTree: { height: 180 },
  catBed: { height: 90 },
  catToy: { height: 60 },
  bathtub: { height: 120 },
  sink: { height: 120 },
  shower: { height: 200 },
  toilet: { height: 160, scale: 0.42 },
} satisfies Partial<Record<keyof Kinds, { height: number; lift?: number; scale?: number }>>;

type Drawn = keyof typeof drawn;
export type BuildName =
  | keyof typeof solid
  | { [Shape in Drawn]: `${Shape}/${Kinds[Shape]}` }[Drawn]
  | `prop/${string}`
  | `own/${string}`;

declare module '#assets/rooms/art/design' {
  interface Drawings {
    builds: BuildName;
  }
}

/** Returns the names of all builds that any room can use, except for flat drawings and props. */
export const buildNames = (): string[] => Object.keys(solid);

/** Returns the solids of a build. `own` has the room's builds, which are called `own/…`. */
export function solidsOf(look: BuildLook, own: Builds = {}): Solid[] {
  const isOld = look.isOld === true;
  const [main, trim, accent] = [paints[look.main], paints[look.trim], paints[look.accent]];
  const kit = { main, trim, accent, isOld };
  const [family = '', kind = ''] = look.build.split('/');
  if (family === 'prop') return [prop(kind, 0, 0, 0, 50)];
  const build: Build | undefined = family === 'own' ? own[kind] : (solid as Builds)[look.build];
  if (build) return build(kit).filter(({ isLight }) => !isOld || !isLight);
  const {
    height,
    lift = 0,
    scale = 0.5,
  }: { height: number; lift?: number; scale?: number } = drawn[family as Drawn] ?? { height: 0 };
  if (height === 0) throw new Error(`unknown build "${look.build}"`);
  return [flat(family as Drawn, kind as never, kit, [0, lift, 0], height, scale)];
}
