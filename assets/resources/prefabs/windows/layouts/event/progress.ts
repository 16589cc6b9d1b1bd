import { IconComponent } from '@quorvane/playrig';
import { definePrefab, make, node, ProgressBar } from '@quorvane/stage';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { ProgressLayoutComponent } from '#scripts/meta/windows/events/ProgressLayoutComponent';
import { bar } from '../../../../../kit/bars';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { rewardsOnPaper } from '../../../../../kit/windows/completionParts';
import { emblem } from '../../../../../kit/windows/emblems';

const RIGHT = 220;
const words = (key: string, y: number) =>
  localText('body', {
    name: 'words',
    ...{ key, x: RIGHT, y, width: 860, height: 120 },
    label: { fontSize: 46, overflow: 'shrink' },
  });

/** The level on its star, the way to the next one, and what the next task of the room pays. */
export default definePrefab(() => {
  const shown = emblem(380);
  Object.assign(shown, { x: -480, y: -10 });

  const progress = bar('progress', 'blue', 700);
  Object.assign(progress, { x: RIGHT + 50, y: 224 });
  const points = localText('amount', {
    name: 'points',
    ...{ x: RIGHT + 50, y: 226 },
    label: { fontSize: 38, wrap: false },
  });
  const level = localText('amount', { name: 'level', y: -2, label: { fontSize: 64, wrap: false } });
  const sign = node({ name: 'sign', x: 52, y: 52, active: false, components: [picture('marks/alert')] });
  const attention = make(BaseAttentionIndicator, { _indicator: sign });
  const medal = node({
    name: 'medal',
    ...{ x: RIGHT - 370, y: 224, width: 140, height: 140 },
    components: [picture('counters/level'), attention],
    children: [level.node, sign],
  });

  const rewards = rewardsOnPaper();
  Object.assign(rewards.paper, { x: RIGHT, y: -100 });
  const next = node({ name: 'next', children: [words('nextTaskRewards', 76).node, rewards.paper] });
  const finished = node({ name: 'finished', active: false, children: [words('eventTasksDone', -40).node] });
  const layout = make(ProgressLayoutComponent, {
    progressBar: progress.getComponent(ProgressBar),
    ...{ progressLabel: level.label, progressInPanelLabel: points.label, attentionIndicator: attention },
    ...{ _rewardsNode: rewards.paper, _rewardsSetNode: rewards.row },
    ...{ _finishedNode: finished, _rewardContent: next, _emblem: shown.getComponent(IconComponent) },
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [shown, progress, points.node, medal, next, finished],
  });
});
