import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture, sheet } from '#assets/kit/pictures';
import { RewardsListRewardComponent } from '#scripts/meta/windows/rewards/RewardsListRewardComponent';

const WIDTH = 1300;
const HEIGHT = 196;

/** A stage and its reward; finished ones are pale and ticked. */
export default definePrefab(() => {
  const number = localText('amount', { name: 'number', y: -2, label: { fontSize: 60, wrap: false } });
  const stage = node({
    name: 'stage',
    x: 110 - WIDTH / 2,
    width: 130,
    height: 130,
    components: [picture('counters/level')],
    children: [number.node],
  });
  const tick = node({
    name: 'done',
    x: 110 - WIDTH / 2,
    width: 110,
    height: 110,
    active: false,
    components: [picture('marks/ready')],
  });
  const rewards = node({
    name: 'rewards',
    x: 80,
    y: 6,
    height: 170,
    scale: 0.9,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 })],
  });
  const main = node({
    name: 'main',
    width: WIDTH,
    height: HEIGHT,
    components: [sheet('panels/parchment')],
    children: [stage, rewards],
  });
  const layout = make(RewardsListRewardComponent, {
    _stageNode: stage,
    _stageLabel: number.label,
    _rewardsRoot: rewards,
    _completeMark: tick,
    _mainNode: main,
  });
  return node({
    name: 'reward',
    width: WIDTH,
    height: HEIGHT,
    components: [layout],
    children: [main, tick],
  });
});
