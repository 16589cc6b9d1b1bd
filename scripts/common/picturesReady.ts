import { bringQuietly, type Node, Sheet, Sprite, type Texture } from '@quorvane/stage';
import { pause } from './waits';

/** Milliseconds. On a bad line the player rather sees a thing without its pictures than nothing at all. */
const PATIENCE = 4000;

/** Until these can be drawn at once. */
export async function sheetsReady(textures: Iterable<Texture | null | undefined>): Promise<void> {
  const sheets = new Set([...textures].filter((texture) => texture instanceof Sheet));
  if (sheets.size === 0) return;
  const all = [...sheets].map((sheet) => bringQuietly([sheet]));
  await Promise.race([Promise.all(all), pause(PATIENCE)]);
}

/** Until everything in the node can be drawn at once. */
export const picturesReady = (node: Node): Promise<void> =>
  sheetsReady(node.getComponentsInChildren(Sprite).map(({ spriteFrame }) => spriteFrame?.texture));
