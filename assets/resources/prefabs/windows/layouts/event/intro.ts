import { IconComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { IntroLayoutComponent } from '#scripts/meta/windows/events/IntroLayoutComponent';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { filling } from '../../../../../kit/place';
import { eventBanner } from '../../../../../kit/windows/awardsParts';
import { celebrated, rewardsOnPaper, storyOf, WAYS_ON } from '../../../../../kit/windows/completionParts';
import { tapButton } from '../../../../../kit/windows/tapButton';

/** An event begins with a gift. */
export default definePrefab(() => {
  const banner = eventBanner();
  const { stage, emblem, message } = celebrated();
  const rewards = rewardsOnPaper();
  const start = tapButton('start', 'green', 'receive', '-large');
  start.node.y = WAYS_ON;
  const story = storyOf(stage, message.node, rewards.paper);
  const layout = make(IntroLayoutComponent, {
    _title: banner.label,
    _message: message.label,
    _emblem: emblem.getComponent(IconComponent),
    _ribbon: banner.ribbon,
    _rewardsNode: rewards.paper,
    _rewardsSetNode: rewards.row,
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [story, banner.node, start.node],
  });
  callOnTap(start.node, layout, 'onStart');
  return content;
});
