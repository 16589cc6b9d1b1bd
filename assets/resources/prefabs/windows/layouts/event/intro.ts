import { IconComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { IntroLayoutComponent } from '#scripts/meta/windows/events/IntroLayoutComponent';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { filling } from '../../../../../kit/place';
import { eventBanner, fallingConfetti, onLowerEdge, WIDE } from '../../../../../kit/windows/awardsParts';
import { celebrated, celebratedGifts, storyOf } from '../../../../../kit/windows/completionParts';
import { tapButton } from '../../../../../kit/windows/tapButton';

/** An event begins with a gift. */
export default definePrefab(() => {
  const banner = eventBanner();
  const { stage, emblem, message } = celebrated();
  const gifts = celebratedGifts();
  const start = tapButton('start', 'green', 'receive', '-large');
  start.node.width = WIDE;
  start.node.attach(onLowerEdge());
  const story = storyOf(stage, message.node, gifts.place);
  const layout = make(IntroLayoutComponent, {
    _title: banner.label,
    _message: message.label,
    _emblem: emblem.getComponent(IconComponent),
    _ribbon: banner.ribbon,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [fallingConfetti(), story, banner.place, start.node],
  });
  callOnTap(start.node, layout, 'onStart');
  return content;
});
