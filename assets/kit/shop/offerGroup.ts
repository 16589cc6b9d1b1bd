import { make, type Node, node } from '@quorvane/stage';
import { AlignNodeToContentSize } from '#scripts/meta/components/AlignNodeToContentSize';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';
import { ShopOfferGroupComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupComponent';
import { ShopOfferGroupWithHeaderComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupWithHeaderComponent';
import { StayInSightComponent } from './StayInSightComponent';

export const CARDS_HEIGHT = 460;
const HEADER_HEIGHT = 120;
export const GROUP_HEIGHT = CARDS_HEIGHT + HEADER_HEIGHT;

/** As wide as what is in it. */
const wide = () => make(AlignNodeToContentSize, { isAlignHeight: false });

/** Offers under their common name. Behind them there is room for decorations. */
export function offerGroup(): Node {
  const header = node({
    name: 'header',
    y: CARDS_HEIGHT / 2,
    height: HEADER_HEIGHT,
    components: [wide(), make(StayInSightComponent)],
  });
  const cards = node({ name: 'cards', y: -HEADER_HEIGHT / 2, height: CARDS_HEIGHT, components: [wide()] });
  const background = node({ name: 'imageBackground', y: -HEADER_HEIGHT / 2 });
  const _holders = [
    new HoldersMapComponentHoler('header', header),
    new HoldersMapComponentHoler('imageBackground', background),
  ];
  const places = make(HoldersMapComponent, { _holders });
  const group = make(ShopOfferGroupWithHeaderComponent, {
    _headerRoot: header,
    _layoutRoot: cards,
    _staticItemHolders: places,
  });
  return node({
    name: 'group',
    height: GROUP_HEIGHT,
    components: [wide(), places, group],
    children: [background, cards, header],
  });
}

export function plainGroup(): Node {
  const cards = node({ name: 'cards', height: CARDS_HEIGHT, components: [wide()] });
  return node({
    name: 'group',
    height: CARDS_HEIGHT,
    components: [wide(), make(ShopOfferGroupComponent, { _layoutRoot: cards })],
    children: [cards],
  });
}
