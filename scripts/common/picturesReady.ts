import { type Node, prepareQuietly, Sheet, Sprite, type Texture } from '@quorvane/stage';
import { pause } from './waits';

/** Milliseconds. On a slow connection, something without its pictures is better than nothing at all. */
const TIMEOUT = 4000;

type Textures = Iterable<Texture | null | undefined>;

/** Waits until the textures can be drawn at once, however long that takes. */
export async function sheetsComplete(textures: Textures): Promise<void> {
  const sheets = new Set([...textures].filter((texture) => texture instanceof Sheet));
  // In one call, they would be prepared one after another.
  await Promise.all([...sheets].map((sheet) => prepareQuietly([sheet])));
}

/** Waits until the textures can be drawn at once, or the connection proves too slow. */
export const sheetsReady = (textures: Textures): Promise<void> =>
  Promise.race([sheetsComplete(textures), pause(TIMEOUT)]);

/** Waits until everything in the node can be drawn at once, or the connection proves too slow. */
export const picturesReady = (node: Node): Promise<void> =>
  sheetsReady(node.getComponentsInChildren(Sprite).map(({ spriteFrame }) => spriteFrame?.texture));
