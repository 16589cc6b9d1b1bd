import { Button, definePrefab, Layout, make, node, Sprite } from '@quorvane/stage';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { MetaTaskComponent } from '#scripts/meta/windows/meta-tasks/MetaTaskComponent';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { frameOf, picture, sheet } from '../../../../../kit/pictures';

const ROW = { width: 800, height: 200 };
const LEFT = -ROW.width / 2;
const BUTTON = { width: 236, height: 128 };

/** What to do, how often, what it brings and what it costs. */
export default definePrefab(() => {
  const icon = make(Sprite, { spriteFrame: frameOf('icons/hammer') });
  const sign = node({ name: 'icon', x: LEFT + 90, width: 124, height: 124, components: [icon] });
  const title = localText('body', {
    name: 'name',
    x: LEFT + 170,
    y: 50,
    anchorX: 0,
    width: 366,
    height: 88,
    label: { fontSize: 40, overflow: 'shrink', align: 'left' },
  });
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 38, wrap: false } });
  const left = node({
    name: 'left',
    x: LEFT + 140,
    y: -46,
    width: 64,
    height: 64,
    active: false,
    components: [sheet('badges/blue')],
    children: [count.node],
  });
  const rewards = node({
    name: 'rewards',
    x: LEFT + 170,
    y: -30,
    anchorX: 0,
    height: 150,
    scale: 0.62,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 20 })],
  });
  const price = node({ name: 'price', ...BUTTON });
  const accent = node({
    name: 'accent',
    x: BUTTON.width / 2 - 8,
    y: BUTTON.height / 2 - 4,
    scale: 0.8,
    active: false,
    components: [picture('marks/ready')],
  });
  const button = make(Button, { transition: 'scale' });
  const start = node({
    name: 'start',
    x: -LEFT - 142,
    ...BUTTON,
    components: [button, make(tutorialTargetMetaComponent)],
    children: [price, accent],
  });
  const done = node({
    name: 'done',
    x: -LEFT - 142,
    scale: 1.4,
    active: false,
    components: [picture('marks/ready')],
  });
  const task = make(MetaTaskComponent, {
    _icon: icon,
    _nameLabel: title.label,
    _info: left,
    _leftCompleteLabel: count.label,
    _rewardsRoot: rewards,
    _buttonRoot: price,
    _accent: accent,
    _completeMark: done,
    _taskButton: button,
  });
  const row = node({
    name: 'task',
    ...ROW,
    components: [sheet('panels/parchment'), task],
    children: [sign, title.node, left, rewards, done, start],
  });
  callOnTap(start, task, 'handleTap');
  return row;
});
