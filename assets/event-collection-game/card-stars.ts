import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { StarsWindowLayoutComponent } from '#scripts/meta/windows/common/StarsWindowLayoutComponent';

const MAX_STARS = 5;
const SIZE = 46;

const stars = (name: string) =>
  Array.from({ length: MAX_STARS }, (_, index) =>
    node({
      name: `${name}${index}`,
      width: SIZE,
      height: SIZE,
      active: false,
      components: [picture(`icons/${name}`)],
    }),
  );

/** Full stars for a card that the player has, empty ones for any other. */
export default definePrefab(() => {
  const [_fullStars, _emptyStars] = [stars('star'), stars('star-empty')];
  return node({
    name: 'stars',
    height: SIZE,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: -6 }),
      make(StarsWindowLayoutComponent, { _fullStars, _emptyStars }),
    ],
    children: [..._fullStars, ..._emptyStars],
  });
});
