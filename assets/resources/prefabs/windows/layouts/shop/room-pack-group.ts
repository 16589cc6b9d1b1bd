import { definePrefab, make, node } from '@quorvane/stage';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';
import { ShopOfferGroupComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupComponent';
import { CARDS_HEIGHT } from '../../../../../kit/shop/offerGroup';

const ROOM = 680;
const CARD = 470;
const GAP = 40;

/** The player's latest room, and what would help there. */
export default definePrefab(() => {
  const width = ROOM + GAP + CARD;
  const room = node({ name: 'room', x: (ROOM - width) / 2, y: -36 });
  const name = node({ name: 'name', x: room.x, y: 176, scale: 0.74 });
  const cards = node({ name: 'cards', x: (width - CARD) / 2, height: CARDS_HEIGHT });
  const _holders = [
    new HoldersMapComponentHoler('header', name),
    new HoldersMapComponentHoler('imageBackground', room),
  ];
  const places = make(HoldersMapComponent, { _holders });
  const group = make(ShopOfferGroupComponent, { _layoutRoot: cards, _staticItemHolders: places });
  return node({
    name: 'group',
    width,
    height: CARDS_HEIGHT,
    components: [places, group],
    children: [room, name, cards],
  });
});
