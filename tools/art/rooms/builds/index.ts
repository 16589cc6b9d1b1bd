import type { BuildLook } from '#assets/rooms/art/design';
import { paints } from '#assets/rooms/art/paints';
import { beds } from './beds';
import { boudoir } from './boudoir';
import { flat } from './flat';
import { instruments } from './instruments';
import { type Build, type Builds, prop, type Solid } from './kit';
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

/** What any room can use. Each family has its own file. */
const shared = {
  ...beds,
  ...boudoir,
  ...flat,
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

export type BuildName = keyof typeof shared | `prop/${string}` | `own/${string}`;

declare module '#assets/rooms/art/design' {
  interface Drawings {
    builds: BuildName;
  }
}

/** Returns the names of all builds that any room can use, except for props. */
export const buildNames = (): string[] => Object.keys(shared);

/** Returns the solids of a build. `own` has the room's builds, which are called `own/…`. */
export function solidsOf(look: BuildLook, own: Builds = {}): Solid[] {
  const isOld = look.isOld === true;
  const [main, trim, accent] = [paints[look.main], paints[look.trim], paints[look.accent]];
  const kit = { main, trim, accent, isOld };
  const [family = '', kind = ''] = look.build.split('/');
  if (family === 'prop') return [prop(kind, 0, 0, 0, 50)];
  const build: Build | undefined = family === 'own' ? own[kind] : (shared as Builds)[look.build];
  if (!build) throw new Error(`unknown build "${look.build}"`);
  return build(kit).filter(({ isLight }) => !isOld || !isLight);
}
