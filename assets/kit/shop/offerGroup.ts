import { Layout, make, type Node, node } from '@quorvane/stage';
import { AlignNodeToContentSize } from '#scripts/meta/components/AlignNodeToContentSize';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';
import { ShopOfferGroupComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupComponent';
import { ShopOfferGroupLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupLayoutComponent';
import { ShopOfferGroupWithHeaderComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupWithHeaderComponent';
import { StayInSightComponent } from './StayInSightComponent';

export const CARDS_HEIGHT = 460;
const HEADER_HEIGHT = 120;
export const GROUP_HEIGHT = CARDS_HEIGHT + HEADER_HEIGHT;

/** As wide as what is in it. */
const wide = () => make(AlignNodeToContentSize, { isAlignHeight: false });

/** Offers under their common name. Behind them there is room for decorations. */
export function offerGroup(height = CARDS_HEIGHT): Node {
  const header = node({
    name: 'header',
    y: height / 2,
    height: HEADER_HEIGHT,
    components: [wide(), make(StayInSightComponent)],
  });
  const cards = node({ name: 'cards', y: -HEADER_HEIGHT / 2, height, components: [wide()] });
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
    height: height + HEADER_HEIGHT,
    components: [wide(), places, group],
    children: [background, cards, header],
  });
}

/** As large as its cards. */
export function plainGroup(): Node {
  const cards = node({ name: 'cards', components: [make(AlignNodeToContentSize)] });
  return node({
    name: 'group',
    components: [make(AlignNodeToContentSize), make(ShopOfferGroupComponent, { _layoutRoot: cards })],
    children: [cards],
  });
}

/** Cards side by side. */
export function cardRow(height = CARDS_HEIGHT): Node {
  const cards = node({
    name: 'offers',
    height,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 20 })],
  });
  return cards.attach(make(ShopOfferGroupLayoutComponent, { _offersRoot: cards }));
}
