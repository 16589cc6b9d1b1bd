import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { places } from '#assets/kit/album/holders';
import { onPaper } from '#assets/kit/album/parts';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { FitGroupComponent } from '#assets/kit/shop/FitGroupComponent';
import { AlignNodeToContentSize } from '#scripts/meta/components/AlignNodeToContentSize';
import { ShopWindowLayoutComponent } from '#scripts/meta/windows/shop/components/ShopWindowLayoutComponent';

/** Space for the hint below the offers. */
const HINT = 70;

/** Sells packs for the stars of spare cards. */
export default definePrefab(() => {
  const groups = node({
    name: 'groups',
    components: [
      make(Layout, { type: 'row', resize: 'container' }),
      make(AlignNodeToContentSize, { isAlignWidth: false }),
      make(FitGroupComponent),
    ],
  });
  const star = node({ name: 'star', x: -86, y: 4, scale: 0.9, components: [picture('icons/star')] });
  const stars = onPaper({ name: 'starsCountLabel', x: 28, y: 3, width: 150, height: 60, size: 46 });
  // On the upper left corner of the window's frame, outside the content.
  const purse = node({
    name: 'purse',
    width: 264,
    height: 88,
    components: [sheet('counters/pill'), at({ left: -130, top: -116 })],
    children: [star, stars.node],
  });
  const hint = onPaper({ name: 'hintLabel', width: 1500, height: 70, size: 42 });
  hint.node.attach(at({ horizontalCenter: 0, bottom: -14 }));
  const shelf = node({ name: 'shelf', components: [filling({ bottom: HINT })], children: [groups] });
  const layout = make(ShopWindowLayoutComponent, {
    _groupsRoot: groups,
    _holders: places(stars.node, hint.node),
  });
  return node({ name: 'content', components: [filling(), layout], children: [shelf, purse, hint.node] });
});
