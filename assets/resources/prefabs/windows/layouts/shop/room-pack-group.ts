import { definePrefab, make, node } from '@quorvane/stage';
import { LARGE_CARD, PACKS_HEIGHT } from '#assets/kit/shop/largeCard';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';
import { ShopOfferGroupComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupComponent';

/** The width of the room's picture. */
const ROOM = 680;
const GAP = 40;
/** Space on the left for the window's character. */
const HOST = 300;

/** The player's latest room, and the pack that is sold for it. */
export default definePrefab(() => {
  const width = HOST + ROOM + LARGE_CARD.width + 2 * GAP;
  const room = node({ name: 'room', x: HOST + (ROOM - width) / 2, y: -36 });
  const name = node({ name: 'name', x: room.x, y: 176, scale: 0.74 });
  const cards = node({ name: 'cards', x: (width - LARGE_CARD.width) / 2 - GAP, height: PACKS_HEIGHT });
  const _holders = [
    new HoldersMapComponentHoler('header', name),
    new HoldersMapComponentHoler('imageBackground', room),
  ];
  const places = make(HoldersMapComponent, { _holders });
  const group = make(ShopOfferGroupComponent, { _layoutRoot: cards, _staticItemHolders: places });
  return node({
    name: 'group',
    width,
    height: PACKS_HEIGHT + GAP,
    components: [places, group],
    children: [room, name, cards],
  });
});
