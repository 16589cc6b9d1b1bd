import { Button, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { MetaTaskComponent } from '#scripts/meta/windows/meta-tasks/MetaTaskComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { frameOf, picture, sheet } from '../pictures';

const WIDTH = 744;
const LEFT = -WIDTH / 2;
/** How large a reward is shown. */
export const TASK_REWARD = 76;
const BUTTON = { width: 236, height: 128 };

interface Look {
  height: number;
  icon: number;
  fontSize: number;
}

/** What to do, how often, what it brings and what it costs. */
export function taskRow({ height, icon: size, fontSize }: Look): Node {
  const words = LEFT + size + 40;
  const icon = make(Sprite, { spriteFrame: frameOf('icons/hammer') });
  const sign = node({ name: 'icon', x: LEFT + 22 + size / 2, width: size, height: size, components: [icon] });
  const title = localText('body', {
    name: 'name',
    anchorX: 0,
    width: -LEFT - BUTTON.width - 40 - words,
    height: height * 0.46,
    label: { fontSize, overflow: 'shrink', align: 'left' },
  });
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 38, wrap: false } });
  const left = node({
    name: 'left',
    x: LEFT + size + 4,
    y: -size / 2 + 16,
    width: 64,
    height: 64,
    active: false,
    components: [sheet('badges/blue')],
    children: [count.node],
  });
  const rewards = node({
    name: 'rewards',
    anchorX: 0,
    height: TASK_REWARD,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 70 })],
  });
  // Without a reward the name stands in the middle.
  const told = node({
    name: 'told',
    x: words,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 6 })],
    children: [title.node, rewards],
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
    width: WIDTH,
    height,
    components: [sheet('panels/parchment'), task],
    children: [sign, told, left, done, start],
  });
  callOnTap(start, task, 'handleTap');
  return row;
}
