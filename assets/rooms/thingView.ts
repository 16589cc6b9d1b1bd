import { definePrefab, make, type Node, node, type Prefab, Sprite } from '@quorvane/stage';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import type { itemTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import type { Covering } from './art/coverings';
import { coveringView } from './coveringView';
import type { DrawnPlace } from './drawnView';
import { frameAt, hitboxesOf, sizeOf } from './pieces';

/** Where a thing stands in its room, and how much of the ground it takes. */
export interface ThingPlace {
  x: number;
  y: number;
  /** The width on the ground of a thing in the middle of the room. */
  base: number;
  /** How far the thing's foot lies above the picture's lower edge. */
  foot: number;
  /** Returns a node with what moves on the thing, already in its place, and the component that starts it. */
  moving?(): { node: Node; animation: itemTaskAnimationMetaComponent };
}

/** Places by thing, named as in the items. Coverings have a fixed place. */
export type Places = Readonly<Record<string, ThingPlace | DrawnPlace | Covering>>;

/** Side of the picture on a shop card. */
const CARD = 150;
/** Height on the screen, in units, of the ground below a thing, whatever its width. */
const BASE_HEIGHT = 50;

/**
 * A variant of a thing, as it is shown in the room and on its shop card. In the room its foot is at 0/0, so
 * that it grows upwards when it appears.
 */
export function thingView(picture: string, place: ThingPlace | Covering): Prefab {
  return definePrefab(() => {
    if (typeof place === 'string') return coveringView(picture, place, CARD);
    const { x, y, base, foot, moving } = place;
    const frame = frameAt(picture);
    const { width, height } = sizeOf(frame);
    const image = node({
      name: 'image',
      y: height / 2 - foot,
      components: [make(Sprite, { spriteFrame: frame })],
    });
    // The same shadow as below people.
    const shadow = node({
      name: 'shadow',
      width: base * 1.25,
      height: BASE_HEIGHT * 1.2,
      components: [make(Sprite, { spriteFrame: frameAt('people/Doravi/shade') })],
    });
    const rect = node({ name: 'rect', width: base, height: BASE_HEIGHT });
    const controls = node({ name: 'controls', y: -90 });
    // Large, as most of these things can be dragged.
    const hitboxes = hitboxesOf(frame, 60, 1, image.y);
    const parts = moving?.();
    const children = [shadow, image, ...(parts ? [parts.node] : []), rect, controls, hitboxes];
    const room = node({ name: 'room', x, y, children });
    const shop = node({
      name: 'shop',
      scale: Math.min(1, CARD / Math.max(width, height, 1)),
      components: [make(Sprite, { spriteFrame: frame })],
    });
    const view = make(itemViewMetaComponent, {
      shop,
      room,
      roomImage: image,
      roomImageRect: rect,
      roomImageShadow: shadow,
      roomControlsPosition: controls,
      roomPrePositioned: true,
      hitboxes,
      taskAnimationComponent: parts?.animation ?? null,
    });
    return node({ components: [view], children: [shop, room] });
  });
}
