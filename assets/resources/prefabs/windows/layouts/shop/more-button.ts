import { Button, definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { HEADER_HEIGHT } from '#assets/kit/shop/offerGroup';
import { ShopMoreButtonComponent } from '#scripts/meta/windows/shop/components/ShopMoreButtonComponent';

/** The button to further offers. */
export default definePrefab(() => {
  const more = make(ShopMoreButtonComponent);
  const words = localText('button', {
    name: 'words',
    key: 'shopMore',
    y: -56,
    width: 190,
    height: 60,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  const button = node({
    name: 'more',
    // Beside the cards, below their titles.
    y: -HEADER_HEIGHT / 2,
    width: 220,
    height: 240,
    components: [sheet('buttons/yellow-large'), make(Button, { transition: 'scale' }), more],
    children: [node({ name: 'arrow', y: 40, components: [picture('icons/forward')] }), words.node],
  });
  callOnTap(button, more, 'handleClick');
  return button;
});
