import { bringQuietly, type Node, Sheet, Sprite, type Texture } from '@quorvane/stage';
import { pause } from './waits';

/** Milliseconds. On a bad line the player rather sees a thing without its pictures than nothing at all. */
const PATIENCE = 4000;

type Textures = Iterable<Texture | null | undefined>;

/** Until these can be drawn at once, however long that takes. */
export async function sheetsComplete(textures: Textures): Promise<void> {
  const sheets = new Set([...textures].filter((texture) => texture instanceof Sheet));
  await Promise.all([...sheets].map((sheet) => bringQuietly([sheet])));
}

/** Until these can be drawn at once, or the line is too slow. */
export const sheetsReady = (textures: Textures): Promise<void> =>
  Promise.race([sheetsComplete(textures), pause(PATIENCE)]);

/** Until everything in the node can be drawn at once. */
export const picturesReady = (node: Node): Promise<void> =>
  sheetsReady(node.getComponentsInChildren(Sprite).map(({ spriteFrame }) => spriteFrame?.texture));
