import { definePrefab, make, node } from '@quorvane/stage';
import { MakeoverEpisodeCompleteLayoutComponent } from '#scripts/meta/windows/events/MakeoverEpisodeCompleteLayoutComponent';
import { filling } from '../../../../../kit/place';
import { eventBanner } from '../../../../../kit/windows/awardsParts';
import {
  celebratingWords,
  rewardsOnPaper,
  WAYS_ON,
  waysOn,
} from '../../../../../kit/windows/completionParts';

/** An episode is done. Its parts come in one after another, below the face that it was all about. */
export default definePrefab(() => {
  const banner = eventBanner();
  const message = celebratingWords();
  message.node.y = -44;
  const rewards = rewardsOnPaper();
  rewards.paper.y = -210;
  const { row: buttons, ways } = waysOn({ share: ['blue', 'share'], receive: ['green', 'receive'] });
  buttons.y = WAYS_ON;
  const layout = make(MakeoverEpisodeCompleteLayoutComponent, {
    _headerTitle: banner.node,
    _message: message.label,
    _ribbon: banner.ribbon,
    _rewardsNode: rewards.paper,
    _rewardsSetNode: rewards.row,
    _rewardButton: ways.receive.control,
    _shareButton: ways.share.control,
    _headerHolder: banner.node,
    _rewardLabelHolder: message.node,
    _rewardBackgroundHolder: rewards.paper,
    _rewardsHolder: rewards.row,
    _buttons: [ways.share.node, ways.receive.node],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [message.node, rewards.paper, banner.node, buttons],
  });
});
