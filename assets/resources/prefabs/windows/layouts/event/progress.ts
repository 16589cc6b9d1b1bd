import { IconComponent } from '@quorvane/playrig';
import { definePrefab, instantiateFrom, make, node, ProgressBar } from '@quorvane/stage';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { ProgressLayoutComponent } from '#scripts/meta/windows/events/ProgressLayoutComponent';
import { bar } from '../../../../../kit/bars';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { emblem } from '../../../../../kit/windows/emblems';
import { EMBLEM, ON_STAGE, onStageAbove, STAGE } from '../../../../../kit/windows/eventWindow';
import { stagePaper } from '../../../../../kit/windows/stagePaper';

const HEIGHT = 170;
/** On the stage what the next task of the room pays; below it the level, and the way to the next one. */
export default definePrefab(() => {
  const shown = emblem(EMBLEM);
  Object.assign(shown, { x: -360, y: onStageAbove(HEIGHT) + ON_STAGE });

  const progress = bar('progress', 'blue', 820);
  Object.assign(progress, { x: 50, y: 0 });
  const points = localText('amount', {
    name: 'points',
    x: 50,
    y: 2,
    label: { fontSize: 38, wrap: false },
  });
  const level = localText('amount', { name: 'level', y: -2, label: { fontSize: 64, wrap: false } });
  const sign = node({ name: 'sign', x: 52, y: 52, active: false, components: [picture('marks/alert')] });
  const attention = make(BaseAttentionIndicator, { _indicator: sign });
  const medal = node({
    name: 'medal',
    x: -400,
    y: 0,
    width: 140,
    height: 140,
    components: [picture('counters/level'), attention],
    children: [level.node, sign],
  });

  const row = instantiateFrom('resources/prefabs/interface/rewards');
  const rewards = node({ name: 'rewards', active: false, children: [row] });
  const next = stagePaper('nextTaskRewards', HEIGHT, rewards).paper;
  const finished = stagePaper('eventTasksDone', HEIGHT).paper;
  finished.active = false;
  const layout = make(ProgressLayoutComponent, {
    progressBar: progress.getComponent(ProgressBar),
    progressLabel: level.label,
    progressInPanelLabel: points.label,
    attentionIndicator: attention,
    _rewardsNode: rewards,
    _rewardsSetNode: row,
    _finishedNode: finished,
    _rewardContent: next,
    _emblem: shown.getComponent(IconComponent),
  });
  return node({
    name: 'content',
    width: STAGE.width,
    height: HEIGHT,
    components: [layout],
    children: [shown, progress, points.node, medal, next, finished],
  });
});
