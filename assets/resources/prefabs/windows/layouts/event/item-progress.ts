import { Button, definePrefab, make, node } from '@quorvane/stage';
import { MergeItemEventProgressWindowLayoutComponent } from '#scripts/meta/windows/events/MergeItemEventProgressWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture } from '../../../../../kit/pictures';
import { at } from '../../../../../kit/place';
import { eventWords, INFO_ABOVE_PAPER, PAPER, placeTimer } from '../../../../../kit/windows/eventWindow';
import { prize } from '../../../../../kit/windows/prize';

/** One item, and what it will pay. */
export default definePrefab(() => {
  const goal = eventWords({ name: 'goal', key: 'mergeItemEventGoal', y: 116, height: 80 });
  const rewards = prize(0, -10, 900);
  const how = localText('body', {
    name: 'how',
    key: 'mergeItemEventHow',
    y: -182,
    width: PAPER.width - 60,
    height: 56,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  const best = localText('body', {
    name: 'best',
    y: -230,
    width: 1000,
    height: 50,
    active: false,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  const timer = placeTimer();
  const layout = make(MergeItemEventProgressWindowLayoutComponent, {
    _rewardsSetNode: rewards.row,
    _timer: timer.label,
    _itemLabel: goal.label,
    _best: best.label,
  });
  const info = node({
    name: 'info',
    scale: 1.3,
    components: [picture('marks/info'), make(Button, { transition: 'scale' }), at(INFO_ABOVE_PAPER)],
  });
  const content = node({
    name: 'content',
    ...PAPER,
    components: [layout],
    children: [goal.node, rewards.node, how.node, best.node, timer.node, info],
  });
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
