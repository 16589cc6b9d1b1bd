import { make, type Node, node, Sprite } from '@quorvane/stage';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import { COVERING_DETAIL, type Covering, coverings } from './art/coverings';
import { frameAt, sizeOf } from './pieces';

/** The area of the room in which a tap selects each covering. */
const touched: Record<Covering, { y: number; width: number; height: number }> = {
  walls: { y: 170, width: 1560, height: 420 },
  floor: { y: -300, width: 2300, height: 470 },
  ceiling: { y: 480, width: 1800, height: 170 },
};

/** Both halves of a covering, in the middle of the room. */
export function covering(picture: string, name: Covering): Node {
  const { top, height } = coverings[name];
  const half = (side: 1 | -1): Node =>
    node({
      // Half a unit beyond the middle, so that no line shows there.
      x: side / 2,
      anchorX: 1,
      scaleX: side / COVERING_DETAIL,
      scaleY: 1 / COVERING_DETAIL,
      components: [make(Sprite, { spriteFrame: frameAt(picture) })],
    });
  return node({ name: 'image', y: -(top + height / 2), children: [half(1), half(-1)] });
}

/**
 * The view of a covering, which can't be moved, and has neither a foot nor a shadow. `cardSize` is the
 * longest side of its picture on a shop card.
 */
export function coveringView(picture: string, name: Covering, cardSize: number): Node {
  const spriteFrame = frameAt(picture);
  const { width, height } = sizeOf(spriteFrame);
  const image = covering(picture, name);
  const rect = node({ name: 'rect', ...touched[name] });
  const hitboxes = node({ name: 'hitboxes', children: [node(touched[name])] });
  const controls = node({ name: 'controls', y: -320 });
  const room = node({ name: 'room', children: [image, rect, hitboxes, controls] });
  const shop = node({
    name: 'shop',
    scale: cardSize / Math.max(width, height, 1),
    components: [make(Sprite, { spriteFrame })],
  });
  const view = make(itemViewMetaComponent, {
    shop,
    room,
    hitboxes,
    roomImage: image,
    roomImageRect: rect,
    roomControlsPosition: controls,
    roomPrePositioned: true,
  });
  return node({ components: [view], children: [shop, room] });
}
