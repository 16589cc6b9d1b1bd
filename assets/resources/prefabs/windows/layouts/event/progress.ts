import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { eventWords, PAPER, placeTimer } from '#assets/kit/windows/eventWindow';
import { prize } from '#assets/kit/windows/prize';
import { seasonBar } from '#assets/kit/windows/seasonBar';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { ProgressLayoutComponent } from '#scripts/meta/windows/events/ProgressLayoutComponent';

const WORDS_Y = 94;
/** Beside it there is room for two gifts. */
const BAR_X = -100;
const BAR_Y = -16;
/** Between the emblem at the left end of the bar and the amounts of the gifts. */
const HOW = { x: -16, y: -104, width: 880, height: 84 };

/** What is missing for the next task of the event's room, the reward for it, and where points come from. */
export default definePrefab(() => {
  const progress = seasonBar(914);
  Object.assign(progress.node, { x: BAR_X, y: BAR_Y });
  const points = localText('amount', {
    name: 'points',
    x: BAR_X,
    y: BAR_Y + 2,
    label: { fontSize: 50, wrap: false },
  });
  const alert = node({ name: 'alert', active: false, components: [picture('marks/alert')] });
  const attention = make(BaseAttentionIndicator, { _indicator: alert });
  // On the corner of the bar's emblem: tells that a task can be done.
  const sign = node({
    name: 'sign',
    x: BAR_X - 512,
    y: BAR_Y + 54,
    components: [attention],
    children: [alert],
  });
  const next = eventWords({ name: 'next', y: WORDS_Y, height: 80 });
  const finished = eventWords({ name: 'finished', key: 'eventTasksDone', y: WORDS_Y, height: 80 });
  finished.node.active = false;
  const rewards = prize(520, BAR_Y, 300);
  rewards.node.active = false;
  const goal = node({ name: 'goal', children: [next.node, rewards.node] });
  const how = localText('body', {
    name: 'how',
    ...HOW,
    label: { fontSize: 40, overflow: 'shrink' },
  });
  const timer = placeTimer();
  const layout = make(ProgressLayoutComponent, {
    progressBar: progress.bar,
    progressInPanelLabel: points.label,
    attentionIndicator: attention,
    _rewardsNode: rewards.node,
    _rewardsSetNode: rewards.row,
    _rays: rewards.rays,
    _finishedNode: finished.node,
    _rewardContent: goal,
    _nextLabel: next.label,
    _how: how.label,
    _timer: timer.countdown,
    _looks: progress.looks,
  });
  return node({
    name: 'content',
    ...PAPER,
    components: [layout],
    children: [progress.node, points.node, sign, goal, finished.node, how.node, timer.node],
  });
});
