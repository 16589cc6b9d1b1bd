import { Button, Layout, make, type Node, node } from '@quorvane/stage';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { MetaTaskComponent } from '#scripts/meta/windows/meta-tasks/MetaTaskComponent';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { taskPicture } from './taskPicture';

export const TASK_WIDTH = 756;
const RIGHT = TASK_WIDTH / 2;
/** The size in which a reward is shown. */
export const TASK_REWARD = 72;
const BUTTON = { width: 236, height: 128 };
/** How far below the button's middle a lesson's finger points, so that the price stays visible. */
const POINTER_OFFSET = 36;
/** The greatest width of the field behind the picture, so that the words have room. */
const FIELD = 204;
/** Between the edge of the row and what lies in it. */
const MARGIN = 16;
const GAP = 20;

interface Look {
  height: number;
  fontSize: number;
}

/** Shows what to do, how many items are left to place, the reward and the price. */
export function taskRow({ height, fontSize }: Look): Node {
  const side = height - 2 * MARGIN;
  const width = Math.min(side, FIELD);
  const field = { x: MARGIN + width / 2 - RIGHT, width, height: side };
  const wordsLeft = field.x + width / 2 + GAP;
  const buttonLeft = RIGHT - MARGIN - BUTTON.width;
  const freeWidth = buttonLeft - 8 - wordsLeft;
  const subject = taskPicture(width - 32, 'icons/hammer');
  const title = localText('body', {
    name: 'name',
    anchorX: 0,
    width: freeWidth,
    height: height * 0.46,
    label: { fontSize, overflow: 'shrink', align: 'left' },
  });
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 38, wrap: false } });
  const remaining = node({
    name: 'left',
    x: field.x + width / 2 - 24,
    y: 24 - side / 2,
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
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 14 }),
      make(MostWidthComponent, { width: freeWidth }),
    ],
  });
  // Without a reward, the name is in the middle of the row's height.
  const words = node({
    name: 'words',
    x: wordsLeft,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 6 })],
    children: [title.node, rewards],
  });
  const accent = node({
    name: 'accent',
    width: TASK_WIDTH,
    height,
    active: false,
    components: [sheet('panels/ready')],
  });
  const price = node({ name: 'price', y: POINTER_OFFSET, ...BUTTON });
  const button = make(Button, { transition: 'scale' });
  const start = node({
    name: 'start',
    x: buttonLeft + BUTTON.width / 2,
    y: -POINTER_OFFSET,
    anchorY: 0.5 - POINTER_OFFSET / BUTTON.height,
    ...BUTTON,
    components: [button, make(tutorialTargetMetaComponent)],
    children: [price],
  });
  const done = node({
    name: 'done',
    x: start.x,
    scale: 1.4,
    active: false,
    components: [picture('marks/ready')],
  });
  const task = make(MetaTaskComponent, {
    _icon: subject.icon,
    _thing: subject.thing,
    _nameLabel: title.label,
    _info: remaining,
    _leftCompleteLabel: count.label,
    _rewardsRoot: rewards,
    _buttonRoot: price,
    _accent: accent,
    _completeMark: done,
    _taskButton: button,
  });
  const row = node({
    name: 'task',
    width: TASK_WIDTH,
    height,
    components: [sheet('panels/cream'), task],
    children: [
      accent,
      node({ name: 'field', ...field, components: [sheet('panels/airy')], children: [subject.node] }),
      words,
      remaining,
      done,
      start,
    ],
  });
  callOnTap(start, task, 'handleTap');
  return row;
}
