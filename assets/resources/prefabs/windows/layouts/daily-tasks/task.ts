import { Button, definePrefab, Layout, make, type Node, node, ProgressBar } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { DailyTasksTaskComponent } from '#scripts/meta/windows/daily-tasks/DailyTasksTaskComponent';

const ROW = { width: 1000, height: 176 };
const LEFT = -ROW.width / 2;

const resource = (name: string): Node =>
  node({ name, width: 64, height: 64, active: false, components: [picture(`resources/${name}`)] });

/** Shows what to do, the progress, and the reward. */
export default definePrefab(() => {
  const rewards = node({ name: 'reward', x: LEFT + 104, scale: 0.78 });
  // What other events add to the reward.
  const extras = node({
    name: 'extras',
    x: LEFT + 232,
    height: 170,
    scale: 0.46,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 10 })],
  });
  // If the task counts one of these resources, its picture follows the words.
  const [ruby, energy, money, trophy] = ['crystal', 'energy', 'money', 'cup'].map(resource);
  const words = localText('body', {
    name: 'words',
    height: 64,
    label: { fontSize: 44, wrap: false },
  });
  const text = node({
    name: 'text',
    x: LEFT + 300,
    y: 36,
    anchorX: 0,
    height: 70,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 14 })],
    children: [words.node, ruby!, energy!, money!, trophy!],
  });
  const progress = Object.assign(bar('progress', 'green', 430), { x: LEFT + 515, y: -38 });
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 38, wrap: false } });
  progress.addChild(count.node);
  const done = node({
    name: 'done',
    x: -LEFT - 140,
    scale: 1.5,
    active: false,
    components: [picture('marks/ready')],
  });
  const caption = localText('button', {
    name: 'caption',
    key: 'collect',
    y: 9,
    width: 196,
    height: 80,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const collect = node({
    name: 'collect',
    x: -LEFT - 140,
    width: 236,
    height: 128,
    active: false,
    components: [sheet('buttons/green'), make(Button, { transition: 'scale' })],
    children: [caption.node],
  });
  const task = make(DailyTasksTaskComponent, {
    _progressLabel: count.label,
    _progressBar: progress.getComponent(ProgressBar),
    _description: words.label,
    _ruby: ruby,
    _energy: energy,
    _money: money,
    _trophy: trophy,
    _completeMark: done,
    _getReward: collect,
    _rewardHolder: rewards,
    _extraRewardHolder: extras,
  });
  const row = node({
    name: 'task',
    ...ROW,
    components: [sheet('panels/parchment'), task],
    children: [rewards, extras, text, progress, done, collect],
  });
  callOnTap(collect, task, 'onGetReward');
  return row;
});
