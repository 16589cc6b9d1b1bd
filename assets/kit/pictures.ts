import { getAsset, make, Sprite, SpriteFrame } from '@quorvane/stage';

/** A picture of the interface by its short address, such as "windows/close". */
export function frameOf(path: string): SpriteFrame | null {
  return getAsset(SpriteFrame, `resources/ui/${path}`);
}

export function picture(path: string): Sprite {
  return make(Sprite, { spriteFrame: frameOf(path) });
}

/** A picture whose borders keep their size, whatever the size of the node. */
export function sheet(path: string): Sprite {
  return make(Sprite, { spriteFrame: frameOf(path), type: 'sliced' });
}
