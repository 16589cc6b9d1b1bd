import { Button, definePrefab, make, node } from '@quorvane/stage';
import { MergeItemEventProgressWindowLayoutComponent } from '#scripts/meta/windows/events/MergeItemEventProgressWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture } from '../../../../../kit/pictures';
import { at, filling } from '../../../../../kit/place';
import { rewardsOnPaper } from '../../../../../kit/windows/completionParts';
import { timerPill } from '../../../../../kit/windows/timerPill';

const RIGHT = 220;

/** One item, and what it will pay. */
export default definePrefab(() => {
  const shown = node({
    name: 'emblem',
    ...{ x: -480, y: 20, width: 360, height: 360 },
    components: [picture('emblems/easter')],
  });
  const goal = localText('body', {
    name: 'goal',
    ...{ key: 'mergeItemEventGoal', x: RIGHT, y: 190, width: 860, height: 130 },
    label: { fontSize: 50, overflow: 'shrink' },
  });
  const rewards = rewardsOnPaper();
  Object.assign(rewards.paper, { x: RIGHT, y: -10, active: true });
  const timer = timerPill('timer');
  Object.assign(timer.node, { x: RIGHT, y: -210 });
  const layout = make(MergeItemEventProgressWindowLayoutComponent, {
    ...{ _rewardsSetNode: rewards.row, _timer: timer.label, _itemLabel: goal.label },
  });
  const info = node({
    name: 'info',
    scale: 1.3,
    components: [picture('marks/info'), make(Button, { transition: 'scale' }), at({ left: -46, top: -116 })],
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [shown, goal.node, rewards.paper, timer.node, info],
  });
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
