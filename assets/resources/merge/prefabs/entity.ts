import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { EntityViewComponent, NodeHolder, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { ITEM_FIELD } from '#assets/kit/boardParts';
import { picture as pictureOf } from '#assets/kit/pictures';

/** The size of the picture: less than `ITEM_FIELD`, which leaves some air between neighbours. */
const PICTURE = 217;
/** The item stands on it. */
const SHADOW = { y: -92, width: 160, height: 48, zIndex: -2 };
/** From the middle of the item to the middle of a sign in its corner. */
const CORNER = 76;

interface Place {
  /** The names of the decorators that hang here. */
  keys: readonly string[];
  x?: number;
  y?: number;
  zIndex?: number;
}

/** From back to front, with the picture between `light` and `cover`. An item gets only what it needs. */
const PLACES: Readonly<Record<string, Place>> = {
  ground: { keys: ['gold'], zIndex: -3 },
  light: {
    zIndex: -1,
    keys: ['generatorAnim', 'autogeneratorAnim', 'mergeGlowAnim', 'mergeHintGlowAnim', 'findEntityGlowAnim'],
  },
  cover: { keys: ['web', 'bubble', 'bubbleAd'] },
  'top-left': { keys: ['eventInfoDecorator'], x: -CORNER, y: CORNER },
  'top-right': { keys: ['task'], x: CORNER, y: CORNER },
  'bottom-left': { keys: ['lockingEntity', 'broken'], x: -CORNER, y: -CORNER },
  'bottom-right': {
    keys: ['lightning', 'autogenerator', 'closedChest', 'chargeable', 'accumulator', 'maxLevel'],
    x: CORNER,
    y: -CORNER,
  },
  bottom: { keys: ['timer', 'lockByFuel'], y: -100 },
  // Left of the middle, to make room for the sign in the right corner.
  'bottom-middle': { keys: ['emitChargeBar'], x: -28, y: -104 },
  top: { keys: ['lockByEntity'], y: 130 },
  effects: { keys: ['landingAnim', 'timerSkipAnim', 'resourceAnim'] },
};

const _holders = Object.entries(PLACES).flatMap(([name, { keys, x, y, zIndex }], i) =>
  keys.map((key) => new NodeHolder({ key, place: { name, x, y, zIndex: zIndex ?? i } })),
);

/** Every item on the board. Its picture has a node of its own, because merges move that node's anchor. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  const picture = node({ name: 'sprite', width: PICTURE, height: PICTURE, components: [sprite] });
  return node({
    name: 'entity',
    width: ITEM_FIELD,
    height: ITEM_FIELD,
    components: [
      make(EntityViewComponent, { _holders }),
      make(SpriteEntityViewComponent, { _sprite: sprite }),
    ],
    children: [node({ name: 'shadow', ...SHADOW, components: [pictureOf('board/item-shadow')] }), picture],
  });
});
