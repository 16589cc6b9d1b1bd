import { make, type Node, node } from '@quorvane/stage';
import { AlignNodeToContentSize } from '#scripts/meta/components/AlignNodeToContentSize';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';
import { ShopOfferGroupComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupComponent';
import { ShopOfferGroupLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupLayoutComponent';
import { ShopOfferGroupWithHeaderComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupWithHeaderComponent';
import { BelowHeaderComponent } from './BelowHeaderComponent';
import { CardRowsLayout } from './ShelvesComponent';
import { StayInSightComponent } from './StayInSightComponent';
import { SMALL_CARD } from './smallCard';

/** The height of a row of cards, with the end of the button that sticks out below, and as much above. */
export const CARDS_HEIGHT = SMALL_CARD.height + 96;
export const HEADER_HEIGHT = 120;

/** Offers under a common name, with room for decorations behind them. */
export function offerGroup(headerHeight = HEADER_HEIGHT): Node {
  const header = node({
    name: 'header',
    height: headerHeight,
    components: [make(AlignNodeToContentSize, { isAlignHeight: false }), make(StayInSightComponent)],
  });
  const cards = node({ name: 'cards', components: [make(AlignNodeToContentSize)] });
  const background = node({ name: 'imageBackground', y: -headerHeight / 2 });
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
    components: [make(BelowHeaderComponent, { _header: header, _cards: cards }), places, group],
    children: [background, cards, header],
  });
}

/** A group without a header, as large as its cards. */
export function plainGroup(): Node {
  const cards = node({ name: 'cards', components: [make(AlignNodeToContentSize)] });
  return node({
    name: 'group',
    components: [make(AlignNodeToContentSize), make(ShopOfferGroupComponent, { _layoutRoot: cards })],
    children: [cards],
  });
}

/** Cards side by side, or in two rows where there is enough height. */
export function cardRow(height = CARDS_HEIGHT): Node {
  const cards = node({
    name: 'offers',
    components: [make(CardRowsLayout, { height, spacingX: 20 })],
  });
  return cards.attach(make(ShopOfferGroupLayoutComponent, { _offersRoot: cards }));
}
