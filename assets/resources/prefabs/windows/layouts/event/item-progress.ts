import { Button, definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { MergeItemEventProgressWindowLayoutComponent } from '#scripts/meta/windows/events/MergeItemEventProgressWindowLayoutComponent';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture } from '../../../../../kit/pictures';
import { at } from '../../../../../kit/place';
import { EMBLEM, ON_STAGE, onStageAbove, STAGE } from '../../../../../kit/windows/eventWindow';
import { stagePaper } from '../../../../../kit/windows/stagePaper';
import { timerPill } from '../../../../../kit/windows/timerPill';

const HEIGHT = 130;

/** One item, and what it will pay. */
export default definePrefab(() => {
  const shown = node({
    name: 'emblem',
    x: -360,
    y: onStageAbove(HEIGHT) + ON_STAGE,
    width: EMBLEM,
    height: EMBLEM,
    components: [picture('emblems/easter')],
  });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  const { paper, words: goal } = stagePaper('mergeItemEventGoal', HEIGHT, rewards);
  const timer = timerPill('timer');
  const layout = make(MergeItemEventProgressWindowLayoutComponent, {
    _rewardsSetNode: rewards,
    _timer: timer.label,
    _itemLabel: goal.label,
  });
  const info = node({
    name: 'info',
    scale: 1.3,
    components: [
      picture('marks/info'),
      make(Button, { transition: 'scale' }),
      at({ left: -46, top: -116 - STAGE.height }),
    ],
  });
  const content = node({
    name: 'content',
    width: STAGE.width,
    height: HEIGHT,
    components: [layout],
    children: [shown, paper, timer.node, info],
  });
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
