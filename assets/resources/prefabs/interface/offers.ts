import { definePrefab, Layout, Mask, make, node, ScrollView } from '@quorvane/stage';
import { OFFER_HEIGHT, offerButtons } from '#assets/kit/hud/offerButtons';
import { slides } from '#assets/kit/hud/slides';
import { filling } from '#assets/kit/place';
import { OffersComponent } from '#scripts/meta/components/offers/OffersComponent';
import { OffersRefresherComponent } from '#scripts/meta/components/offers/OffersRefresherComponent';
import { OffersScrollTogglerComponent } from '#scripts/meta/components/offers/OffersScrollTogglerComponent';

/** The height is only a first value: `INSETS` adjusts it to the screen. */
const SIZE = { width: 190, height: 4 * OFFER_HEIGHT };
/** Leaves room for the counters and the button to the board; four offers fit, and the edge of a fifth. */
const INSETS = { top: 136, bottom: 240 };

/** The offers at the side of the screen. */
export default definePrefab(() => {
  const layout = make(Layout, { type: 'column', resize: 'container' });
  const icons = node({
    name: 'icons',
    anchorY: 1,
    width: SIZE.width,
    components: [layout],
    children: offerButtons(),
  });
  const mask = node({
    name: 'view',
    ...SIZE,
    anchorY: 1,
    components: [make(Mask), filling()],
    children: [icons],
  });
  const scroll = make(ScrollView, { content: icons, vertical: true, horizontal: false });
  return node({
    name: 'offers',
    ...SIZE,
    anchorY: 1,
    components: [
      scroll,
      make(OffersComponent, { _mask: mask, _layout: icons }),
      make(OffersScrollTogglerComponent, { _layout: icons, _scrollView: scroll }),
      make(OffersRefresherComponent, { _offersToUpdate: ['limitedTime'] }),
      ...slides('offers', 'right', 24, {}, INSETS),
    ],
    children: [mask],
  });
});
