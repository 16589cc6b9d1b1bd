import { definePrefab, make, type Node, node, type Prefab, Sprite, SpriteFrame } from '@quorvane/stage';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import type { itemTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import type { Sample } from './cardSamples';
import { frameAt, hitboxesOf, visible } from './pieces';

/** A thing of a designed room. The middle of its picture is at its place. */
export interface DrawnPlace {
  x: number;
  y: number;
  /** The drawing layer, one of `itemLayers`. */
  layer: number;
  /** Units per pixel. */
  scale: number;
  /** The scale that the room gives a movable thing at this place, as nearer things look larger; else 1. */
  sizedBy: number;
  /**
   * The y position of the thing's foot, from the middle of the picture: negative if the foot is below. Things
   * on a table use the table's foot.
   */
  foot: number;
  /** Whether it fills a whole side of the room, such as the ceiling. */
  isSide?: boolean;
  /** The part of its picture that a card shows. */
  sample?: Sample;
  /** Whether it has no place by design, but hangs wherever there is room, such as a toy on a tree. */
  isOneOfMany?: boolean;
  /**
   * Returns what belongs to a look besides its picture. Variant 0 is the look before the player chooses.
   * `animation` is updated whenever the item is.
   */
  moving?(variant: number): { nodes: Node[]; animation?: itemTaskAnimationMetaComponent };
}

/** Longest side of a shop card's picture, in units of the screen. */
const CARD = 150;

/** From this ratio of width to height on, the whole picture would be only a thin line on its card. */
const MAX_ASPECT_RATIO = 4;

/**
 * Returns the part of the picture that a card shows: what `sample` says, or else everything. Without a
 * sample, a side of the room only shows its middle, and something long its left end, which is never empty.
 */
function sampleOf(
  frame: SpriteFrame | null,
  { isSide, sample: samples }: DrawnPlace,
  variant: number,
): SpriteFrame | null {
  if (!frame) return null;
  const sample = Array.isArray(samples) ? samples[variant - 1] : samples;
  const { texture, rect } = frame;
  if (!isSide && !sample && rect.width < MAX_ASPECT_RATIO * rect.height) return frame;
  if (typeof sample === 'object' && 'core' in sample) {
    const [width, height] = [sample.core * rect.width, sample.core * rect.height];
    const [x, y] = [rect.x + (rect.width - width) / 2, rect.y + (rect.height - height) / 2];
    return new SpriteFrame(texture, { rect: { x, y, width, height } });
  }
  const isMiddle = isSide || (typeof sample === 'object' && 'middle' in sample);
  const share = typeof sample === 'object' ? Object.values(sample)[0] : sample;
  const width = share ? share * rect.width : Math.min(rect.width, (isSide ? 1.1 : 1.5) * rect.height);
  const x = isMiddle ? rect.x + (rect.width - width) / 2 : rect.x;
  return new SpriteFrame(texture, { rect: { ...rect, x, width } });
}

const image = (frame: SpriteFrame | null, scale: number): Node =>
  node({ name: 'image', scale, components: [make(Sprite, { spriteFrame: frame })] });

/** The picture of an old thing. It isn't an item: the player can neither select nor store it. */
export const drawnThing = (picture: string, { x, y, scale }: DrawnPlace, zIndex: number): Node =>
  Object.assign(image(frameAt(picture), scale), { x, y, zIndex });

export function drawnView(picture: string, place: DrawnPlace, variant: number): Prefab {
  return definePrefab(() => {
    const { x, y, layer, sizedBy, moving } = place;
    const frame = frameAt(picture);
    const seen = visible(frame);
    const scale = place.scale / sizedBy;
    const roomImage = image(frame, scale);
    const size = { width: seen.width * scale, height: seen.height * scale };
    const rect = node({ name: 'rect', width: size.width * 0.7, height: Math.min(24, size.height) });
    const middle = { x: seen.x * scale, y: seen.y * scale };
    const roomOutline = node({ name: 'outline', ...middle, ...size });
    const hitboxes = hitboxesOf(frame, 20 / sizedBy, scale);
    // Below the thing, but never below the edge of the screen.
    const controls = node({ name: 'controls', y: Math.max(-45, -225 - y) });
    const extra = moving?.(variant);
    const movingParts = node({ name: 'moving', scale: 1 / sizedBy, children: extra?.nodes ?? [] });
    const roomSortPoint = node({ name: 'foot', y: place.foot / sizedBy });
    const room = node({
      name: 'room',
      x,
      y,
      children: [roomImage, roomOutline, movingParts, rect, controls, hitboxes, roomSortPoint],
    });
    const cardFrame = sampleOf(frame, place, variant);
    const shown = visible(cardFrame);
    const cardScale = CARD / Math.max(shown.width, shown.height, 1);
    const card = Object.assign(image(cardFrame, cardScale), {
      x: -shown.x * cardScale,
      y: -shown.y * cardScale,
    });
    const shop = node({ name: 'shop', children: [card] });
    const view = make(itemViewMetaComponent, {
      shop,
      room,
      roomImage,
      roomOutline,
      hitboxes,
      roomSortPoint,
      roomImageRect: rect,
      roomControlsPosition: controls,
      roomPrePositioned: !place.isOneOfMany,
      roomLayer: layer,
      taskAnimationComponent: extra?.animation ?? null,
    });
    const viewNode = node({ components: [view], children: [shop, room] });
    // From there it knows where to sparkle when a task changes the thing. Parts that the story changes don't
    // sparkle, as somebody talks in front of them.
    if (extra?.animation) extra.animation.viewNode = viewNode;
    return viewNode;
  });
}
