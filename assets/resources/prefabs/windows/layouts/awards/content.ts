import { KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { awardsGifts, fallingConfetti, steadyBanner } from '#assets/kit/windows/awardsParts';
import { AwardsWindowLayoutComponent } from '#scripts/meta/windows/awards/AwardsWindowLayoutComponent';

/** Rewards that come without a new level, such as for signing in. */
export default definePrefab(() => {
  const banner = steadyBanner('giftForYou');
  const gifts = awardsGifts();
  const layout = make(AwardsWindowLayoutComponent, {
    _header: banner.label,
    _awardResources: gifts.row,
    _nodes: [new KeyNode('header', banner.node)],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [fallingConfetti(), gifts.place, banner.place],
  });
});
