import { definePrefab, make, node } from '@quorvane/stage';
import { GIFT } from '#assets/kit/gift';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { awardsBanner, awardsGifts, awardsRays } from '#assets/kit/windows/awardsParts';
import { BoardGameTaskRewardsWindowLayoutComponent } from '#scripts/board-game/task-reward/BoardGameTaskRewardsWindowLayoutComponent';

const hidden = { opacity: 0, scale: 0 };

/** A building that has grown, its stars, and the reward. The parts appear one after another. */
export default definePrefab(() => {
  const banner = awardsBanner('buildingHasGrown');
  const gifts = awardsGifts();
  Object.assign(gifts.row, hidden);
  const words = localText('amount', {
    name: 'words',
    key: 'rewardWindowRewardsLabel',
    y: GIFT.size / 2 + 42,
    ...hidden,
    label: { fontSize: 48, wrap: false },
  });
  gifts.place.addChild(words.node);
  const building = node({ name: 'building', ...hidden });
  const stage = node({ name: 'stage', y: 76, scale: 1.35, children: [building] });
  const places = [-1, 0, 1].map((place) => {
    const star = node({ name: 'star', active: false, components: [picture('icons/star')] });
    const empty = node({ name: 'empty', components: [picture('icons/star-empty')] });
    return node({ name: 'place', x: place * 104, y: place === 0 ? 12 : 0, children: [empty, star] });
  });
  const stars = node({ name: 'stars', ...hidden, y: 284, children: places });
  const layout = make(BoardGameTaskRewardsWindowLayoutComponent, {
    _header: banner.node,
    _building: building,
    _starsNode: stars,
    _stars: places.map((place) => place.child('star')!),
    _rewardText: words.node,
    // The same node twice: as what appears, and as what the rewards are put into.
    _reward: gifts.row,
    _rewardsNode: gifts.row,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [awardsRays(90), stage, stars, gifts.place, banner.place],
  });
});
