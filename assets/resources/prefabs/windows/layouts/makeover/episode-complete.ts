import { IconComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { MakeoverEpisodeCompleteLayoutComponent } from '#scripts/meta/windows/events/MakeoverEpisodeCompleteLayoutComponent';
import { filling } from '../../../../../kit/place';
import { eventBanner } from '../../../../../kit/windows/awardsParts';
import { celebrated, rewardsOnPaper, waysOn } from '../../../../../kit/windows/completionParts';

/** An episode is done. Its parts come in one after another. */
export default definePrefab(() => {
  const banner = eventBanner();
  const { stage, emblem, message } = celebrated();
  stage.y = 176;
  message.node.y = -48;
  const rewards = rewardsOnPaper();
  rewards.paper.y = -232;
  const { row: buttons, ways } = waysOn({ share: ['blue', 'share'], receive: ['green', 'receive'] });
  buttons.y = -430;
  const layout = make(MakeoverEpisodeCompleteLayoutComponent, {
    ...{ _headerTitle: banner.node, _message: message.label, _emblem: emblem.getComponent(IconComponent) },
    _ribbon: banner.ribbon,
    ...{ _rewardsNode: rewards.paper, _rewardsSetNode: rewards.row },
    ...{ _rewardButton: ways.receive.control, _shareButton: ways.share.control },
    ...{ _headerHolder: banner.node, _rewardLabelHolder: message.node },
    ...{ _rewardBackgroundHolder: rewards.paper, _rewardsHolder: rewards.row },
    _buttons: [ways.share.node, ways.receive.node],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [stage, message.node, rewards.paper, banner.node, buttons],
  });
});
