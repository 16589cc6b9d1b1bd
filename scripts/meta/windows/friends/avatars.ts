import { loadAsset, SpriteFrame, Texture } from '@quorvane/stage';

const loading = new Map<string, Promise<SpriteFrame>>();

/** Loads a friend's picture from the network or from the game's own assets, each only once. */
export function loadAvatar(address: string): Promise<SpriteFrame> {
  let avatar = loading.get(address);
  if (!avatar) {
    avatar = /^(https?|data):/.test(address) ? download(address) : loadAsset(SpriteFrame, address);
    // The network may be back at the next try.
    avatar.catch(() => loading.delete(address));
    loading.set(address, avatar);
  }
  return avatar;
}

async function download(address: string): Promise<SpriteFrame> {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  return new SpriteFrame(Texture.fromImage(image));
}
