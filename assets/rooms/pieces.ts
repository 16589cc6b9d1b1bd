import {
  getAsset,
  make,
  type Node,
  type NodeFields,
  node,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
} from '@quorvane/stage';

export interface Piece extends Omit<NodeFields, 'children' | 'components'> {
  /** Address of the picture. */
  picture: string;
  /** How far the thing's foot lies above the picture's lower edge. If set, `y` is the ground. */
  foot?: number;
  flip?: boolean;
}

export const frameAt = (address: string): SpriteFrame | null => getAsset(SpriteFrame, address);

export const skeletonAt = (address: string, defaultAnimation = ''): Skeleton =>
  make(Skeleton, { skeletonData: getAsset(SkeletonData, address), defaultAnimation });

/** A picture that belongs to the room itself. */
export function piece({ picture, foot, flip, scale = 1, ...place }: Piece): Node {
  const spriteFrame = frameAt(picture);
  const height = spriteFrame?.originalSize.height ?? 0;
  const anchorY = foot === undefined || height === 0 ? 0.5 : foot / height;
  const size = { scaleX: flip ? -scale : scale, scaleY: scale };
  return node({ anchorY, ...size, ...place, components: [make(Sprite, { spriteFrame })] });
}

/** Returns the picture's size, or 0 if it isn't loaded, as when `lookUpsOf` builds a prefab. */
export function sizeOf(frame: SpriteFrame | null): { width: number; height: number } {
  return frame?.originalSize ?? { width: 0, height: 0 };
}

/**
 * Returns the part of a picture inside its transparent margins: its size, and where its middle lies, seen
 * from that of the whole picture.
 */
export function visible(frame: SpriteFrame | null): { x: number; y: number; width: number; height: number } {
  if (!frame) return { x: 0, y: 0, width: 0, height: 0 };
  const { rect, offset, originalSize } = frame;
  return {
    x: offset.x + (rect.width - originalSize.width) / 2,
    y: (originalSize.height - rect.height) / 2 - offset.y,
    width: rect.width,
    height: rect.height,
  };
}

/**
 * Returns the `hitboxes` of a thing's view. Taps in the gaps of its picture reach what is seen there. `finger` is the
 * least size of a hitbox, and `y` the height of the picture's middle.
 */
export function hitboxesOf(frame: SpriteFrame | null, finger: number, scale = 1, y = 0): Node {
  const seen = visible(frame);
  return node({
    name: 'hitboxes',
    x: (seen.x - seen.width / 2) * scale,
    y: (seen.y + seen.height / 2) * scale + y,
    scale,
    children: frame?.solid.map((part) =>
      node({
        x: part.x + part.width / 2,
        y: -part.y - part.height / 2,
        width: Math.max(part.width, finger / scale),
        height: Math.max(part.height, finger / scale),
      }),
    ),
  });
}
