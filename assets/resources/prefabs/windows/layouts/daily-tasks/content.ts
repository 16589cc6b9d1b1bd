import { definePrefab, Layout, Mask, make, type Node, node, ProgressBar, ScrollView } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { ZoomComponent } from '#assets/kit/pass/ZoomComponent';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { tapButton } from '#assets/kit/windows/tapButton';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { DailyTasksWindowLayoutComponent } from '#scripts/meta/windows/daily-tasks/DailyTasksWindowLayoutComponent';

const SIDE = { width: 420, height: 600 };
const ROWS = { width: 1010 };
const GAP = 30;
const BLOCK = { width: SIDE.width + GAP + ROWS.width, height: SIDE.height };

/** The time until the tasks change. */
function countdown() {
  const left = localText('body', { name: 'left', label: { fontSize: 38, wrap: false } });
  const timer = make(CountdownTimerComponent, { _label: left.label });
  const clock = node({ name: 'clock', width: 56, height: 56, components: [picture('icons/clock')] });
  const row = node({
    name: 'timer',
    y: 246,
    height: 60,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 10 }), timer],
    children: [clock, left.node],
  });
  return { row, timer };
}

/** The gift for the whole day. One icon below it stands for all that is in it; an item has no amount. */
function prize() {
  const icon = (name: string): Node =>
    node({ name, width: 96, height: 96, active: false, components: [picture(`resources/${name}`)] });
  const [money, cup, mergeItem] = [icon('money'), icon('cup'), icon('mergeItem')];
  const amount = localText('amount', { name: 'amount', label: { fontSize: 50, wrap: false } });
  const row = node({
    name: 'prizeRow',
    y: -40,
    height: 80,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 10 })],
    children: [money, cup, mergeItem, amount.node],
  });
  const box = node({
    name: 'prize',
    y: 108,
    children: [
      node({ name: 'rays', scale: 0.8, opacity: 140, components: [picture('board/rays')] }),
      node({ name: 'gift', scale: 1.7, components: [picture('icons/gift')] }),
    ],
  });
  return { box, row, money, cup, mergeItem, label: amount.label };
}

/** The tasks, beside the gift for doing them all. */
export default definePrefab(() => {
  const { row: time, timer } = countdown();
  const { box, row: prizeRow, money, cup, mergeItem, label } = prize();
  // Empty until the player takes the reward for the day, which appears here and flies to its counters.
  const rewards = node({
    name: 'rewards',
    y: 108,
    height: 170,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 20 })],
  });
  // What other events add to the reward for the day.
  const extras = node({
    name: 'extras',
    y: 20,
    x: 130,
    height: 170,
    scale: 0.4,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 10 })],
  });
  const progress = Object.assign(bar('progress', 'green', 340), { y: -128 });
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 38, wrap: false } });
  progress.addChild(count.node);
  const { node: receive } = tapButton('receive', 'green', 'receive');
  Object.assign(receive, { y: -222, active: false });
  const hint = localText('body', {
    name: 'hint',
    key: 'dailyTasksPrizeText',
    y: -220,
    width: 350,
    height: 120,
    label: { fontSize: 36, overflow: 'shrink' },
  });
  const side = node({
    name: 'side',
    ...SIDE,
    components: [sheet('panels/cream'), at({ left: 0, top: 0 })],
    children: [box, time, rewards, extras, prizeRow, progress, hint.node, receive],
  });

  const rows = node({
    name: 'rows',
    width: ROWS.width,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 16, paddingTop: 20 })],
  });
  rows.anchorY = 1;
  const list = node({
    name: 'tasks',
    components: [make(Mask), make(ScrollView, { content: rows }), filling({ left: SIDE.width + GAP })],
    children: [rows],
  });
  const tasks = make(DailyTasksWindowLayoutComponent, {
    _progressLabel: count.label,
    _progressBar: progress.getComponent(ProgressBar),
    _reward: label,
    _cup: cup,
    _money: money,
    _mergeItem: mergeItem,
    _timer: timer,
    _layout: rows,
    _getReward: receive,
    _hint: hint.node,
    _rewardHolder: rewards,
    _extraRewardHolder: extras,
  });
  const block = node({
    name: 'block',
    ...BLOCK,
    children: [side, list],
  });
  const zoom = make(ZoomComponent, { _width: BLOCK.width, _height: BLOCK.height });
  const whole = node({ name: 'whole', components: [zoom], children: [block] });
  const content = node({ name: 'content', components: [filling(), tasks], children: [whole] });
  callOnTap(receive, tasks, 'onGetFinalReward');
  return content;
});
