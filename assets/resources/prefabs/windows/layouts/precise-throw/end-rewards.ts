import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { awardsGifts, steadyBanner } from '#assets/kit/windows/awardsParts';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';

/** The rewards of the fair that the player hasn't collected yet. */
export default definePrefab(() => {
  const banner = steadyBanner('preciseThrowRewardHeader');
  const gifts = awardsGifts();
  return node({
    name: 'content',
    components: [filling(), make(RewardsWindowLayoutComponent, { _rewardsNode: gifts.row })],
    children: [gifts.place, banner.place],
  });
});
