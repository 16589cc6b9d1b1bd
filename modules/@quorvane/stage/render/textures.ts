import { ImageSource, Rectangle, RenderTexture as Target, Texture, type TextureSource } from 'pixi.js';
import { RenderTexture, Sheet, type SpriteFrame, type Texture as StageTexture, viewer } from '../assets';
import { SheetSource } from './SheetSource';

const sources = new WeakMap<StageTexture, TextureSource>();
const textures = new WeakMap<SpriteFrame, Texture>();
const targets = new WeakMap<RenderTexture, Target>();
/** Cameras' pictures can't be fetched again, so they stay as long as anything refers to their texture. */
const targetRegistry = new FinalizationRegistry<Target>((target) => target.destroy(true));

/** Returns null for a texture without an image. */
function sourceOf(texture: StageTexture): TextureSource | null {
  if (texture instanceof RenderTexture) return targetOf(texture).source;
  const cached = sources.get(texture);
  if (cached) return cached;
  const source = texture instanceof Sheet ? new SheetSource(texture) : imageSourceOf(texture);
  if (source) sources.set(texture, source);
  return source;
}

function imageSourceOf({ image }: StageTexture): TextureSource | null {
  if (!image) return null;
  return new ImageSource({
    resource: image,
    alphaMode: 'premultiply-alpha-on-upload',
    // Pictures are made for large screens and often shown on small ones.
    autoGenerateMipmaps: true,
  });
}

/** Loads a sheet into the graphics card, so that it can be drawn immediately. */
export async function prepareSheet(sheet: Sheet): Promise<void> {
  if (!viewer.isWatching) return;
  const source = sourceOf(sheet);
  if (source instanceof SheetSource) await source.bring();
}

/** Returns null if the frame's texture has no image. */
export function textureOf(frame: SpriteFrame): Texture | null {
  const cached = textures.get(frame);
  if (cached) return cached;
  const source = sourceOf(frame.texture);
  if (!source) return null;
  const { x, y, width, height } = frame.rect;
  const texture = new Texture({ source, frame: new Rectangle(x, y, width, height) });
  textures.set(frame, texture);
  return texture;
}

/** Returns the target that a camera draws into. */
export function targetOf(texture: RenderTexture): Target {
  const cached = targets.get(texture);
  if (cached) return cached;
  const target = Target.create({ width: texture.width, height: texture.height, autoGarbageCollect: false });
  targets.set(texture, target);
  targetRegistry.register(texture, target);
  return target;
}
