import { IconComponent } from '@quorvane/playrig';
import { definePrefab, instantiateFrom, make, node, ProgressBar } from '@quorvane/stage';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { ProgressLayoutComponent } from '#scripts/meta/windows/events/ProgressLayoutComponent';
import { bar } from '../../../../../kit/bars';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { emblem } from '../../../../../kit/windows/emblems';
import {
  EMBLEM,
  ON_STAGE,
  onStageAbove,
  STAGE,
  stageTimer,
  stageWords,
} from '../../../../../kit/windows/eventWindow';
import { stagePaper } from '../../../../../kit/windows/stagePaper';

const HEIGHT = 300;
/** Where the level and its bar stand. */
const LEVEL = 42;
/** On the stage what the next task of the room pays; below it the level, and how one comes to the next. */
export default definePrefab(() => {
  const shown = emblem(EMBLEM);
  Object.assign(shown, { x: -360, y: onStageAbove(HEIGHT) + ON_STAGE });

  const progress = bar('progress', 'blue', 820);
  Object.assign(progress, { x: 50, y: LEVEL });
  const points = localText('amount', {
    name: 'points',
    x: 50,
    y: LEVEL + 2,
    label: { fontSize: 38, wrap: false },
  });
  const level = localText('amount', { name: 'level', y: -2, label: { fontSize: 64, wrap: false } });
  const sign = node({ name: 'sign', x: 52, y: 52, active: false, components: [picture('marks/alert')] });
  const attention = make(BaseAttentionIndicator, { _indicator: sign });
  const medal = node({
    name: 'medal',
    x: -400,
    y: LEVEL,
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
  const how = stageWords({ y: -86, label: { fontSize: 40, overflow: 'shrink' } });
  const time = stageTimer(HEIGHT);
  const timer = make(CountdownTimerComponent, { _label: time.label });
  time.node.attach(timer);
  const layout = make(ProgressLayoutComponent, {
    _how: how.label,
    timer,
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
    children: [shown, progress, points.node, medal, next, finished, how.node, time.node],
  });
});
