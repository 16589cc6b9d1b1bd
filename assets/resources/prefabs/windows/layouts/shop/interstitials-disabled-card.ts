import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture, sheet } from '#assets/kit/pictures';
import { HEADER_HEIGHT } from '#assets/kit/shop/offerGroup';
import { SMALL_CARD } from '#assets/kit/shop/smallCard';
import { InterstitialsDisabledCardLayoutComponent } from '#scripts/meta/windows/shop/components/InterstitialsDisabledCardLayoutComponent';

/** Says that any purchase with real money also removes the ads in breaks of play, for 30 days. */
export default definePrefab(() => {
  const { width, height, paper } = SMALL_CARD;
  const text = localText('body', {
    name: 'text',
    y: -20,
    width: width - 80,
    height: 270,
    label: { fontSize: 42, overflow: 'shrink' },
  });
  const note = localText('body', {
    name: 'note',
    key: 'interstitialsDisabledNote',
    y: 80 - height / 2,
    width: width - 80,
    height: 90,
    label: { fontSize: 32, overflow: 'shrink' },
  });
  return node({
    name: 'noAds',
    // Beside the cards, below their titles.
    y: -HEADER_HEIGHT / 2,
    width,
    height,
    components: [
      sheet(paper),
      make(InterstitialsDisabledCardLayoutComponent, { _textLabel: text.label, _asteriskLabel: note.label }),
    ],
    children: [
      node({ name: 'icon', y: height / 2 - 104, scale: 1.5, components: [picture('icons/ad')] }),
      text.node,
      note.node,
    ],
  });
});
