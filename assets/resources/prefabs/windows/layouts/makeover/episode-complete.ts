import { definePrefab, make, node } from '@quorvane/stage';
import { MakeoverEpisodeCompleteLayoutComponent } from '#scripts/meta/windows/events/MakeoverEpisodeCompleteLayoutComponent';
import { filling } from '../../../../../kit/place';
import { eventBanner } from '../../../../../kit/windows/awardsParts';
import { celebratedGifts, saidByHost, waysOn } from '../../../../../kit/windows/completionParts';

/** The end of an episode. Its parts appear one after another, below the face that it was all about. */
export default definePrefab(() => {
  const banner = eventBanner();
  const said = saidByHost();
  const gifts = celebratedGifts();
  const { row: buttons, ways } = waysOn({ share: ['blue', 'share'], receive: ['green', 'receive'] });
  const layout = make(MakeoverEpisodeCompleteLayoutComponent, {
    _headerTitle: banner.node,
    _message: said.label,
    _ribbon: banner.ribbon,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
    _rewardButton: ways.receive.control,
    _shareButton: ways.share.control,
    _headerHolder: banner.node,
    _rewardLabelHolder: said.place,
    _rewardBackgroundHolder: gifts.place,
    _rewardsHolder: gifts.row,
    _buttons: [ways.share.node, ways.receive.node],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [gifts.place, said.place, banner.place, buttons],
  });
});
