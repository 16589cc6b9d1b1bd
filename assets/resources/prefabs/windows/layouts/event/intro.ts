import { IconComponent } from '@quorvane/playrig';
import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { IntroLayoutComponent } from '#scripts/meta/windows/events/IntroLayoutComponent';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { filling } from '../../../../../kit/place';
import { eventBanner } from '../../../../../kit/windows/awardsParts';
import { celebrated, rewardsOnPaper } from '../../../../../kit/windows/completionParts';
import { tapButton } from '../../../../../kit/windows/tapButton';

/** An event begins with a gift. */
export default definePrefab(() => {
  const banner = eventBanner();
  const { stage, emblem, message } = celebrated();
  const rewards = rewardsOnPaper();
  const start = tapButton('start', 'green', 'receive', '-large');
  start.node.y = -414;
  const story = node({
    name: 'story',
    ...{ y: 4, width: 1040 },
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 12 })],
    children: [stage, message.node, rewards.paper],
  });
  const layout = make(IntroLayoutComponent, {
    ...{ _title: banner.label, _message: message.label, _emblem: emblem.getComponent(IconComponent) },
    _ribbon: banner.ribbon,
    ...{ _rewardsNode: rewards.paper, _rewardsSetNode: rewards.row },
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [story, banner.node, start.node],
  });
  callOnTap(start.node, layout, 'onStart');
  return content;
});
