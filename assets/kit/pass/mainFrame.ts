import { Button, Layout, make, type Node, node, ProgressBar } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { BattlePassMainWindowLayoutComponent } from '#scripts/meta/windows/battle-pass/BattlePassMainWindowLayoutComponent';
import { bar, TRACK_MARGIN } from '../bars';
import { infoButton } from '../infoButton';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { at, filling } from '../place';
import { buyButton } from './buyButton';
import { GOLDEN, type PassLook } from './passLook';
import { PAPER } from './passWindow';

const TAB = { width: 290, height: 122 };

/** A pill with a clock and the time that is left. */
export function countdownPill(fields: Parameters<typeof node>[0] = {}) {
  const left = localText('body', { name: 'left', label: { fontSize: 36, wrap: false } });
  const timer = make(CountdownTimerComponent, { _label: left.label, _hideWhenOver: true });
  const pill = node({
    name: 'timer',
    height: 72,
    ...fields,
    components: [
      sheet('counters/pill'),
      make(Layout, { type: 'row', resize: 'container', spacingX: 8, paddingLeft: 20, paddingRight: 26 }),
      timer,
      ...(fields.components ?? []),
    ],
    children: [
      node({ name: 'clock', width: 52, height: 52, components: [picture('icons/clock')] }),
      left.node,
    ],
  });
  return { node: pill, timer };
}

function tab(name: string, key: TextKey, icon: string, x: number) {
  const look = (state: 'active' | 'idle') =>
    node({
      name: state,
      y: state === 'active' ? -8 : 2,
      width: TAB.width,
      height: state === 'active' ? 118 : 106,
      components: [sheet(`tabs/${state}`)],
    });
  const [on, off] = [look('active'), look('idle')];
  const sign = node({ name: 'icon', x: -92, width: 72, height: 72, components: [picture(icon)] });
  const write = (style: 'body' | 'amount', fontSize: number, y: number) =>
    localText(style, {
      name: 'label',
      key,
      x: 34,
      y,
      width: 176,
      height: 70,
      label: { fontSize, overflow: 'shrink', wrap: false },
    }).node;
  // Brown can hardly be read on the closed tab's copper, and cream on the open one's paper.
  on.addChild(write('body', 40, 8));
  off.addChild(write('amount', 36, -2));
  const button = make(Button, { transition: 'none' });
  const whole = node({
    name,
    ...TAB,
    // The lowest 28 units of the tab lie on the paper's border.
    components: [button, at({ left: x, top: PAPER.top - TAB.height + 28 })],
    // A lesson finds the tab as the parent of `off`.
    children: [off, on, sign],
  });
  return { node: whole, on, off, icon: sign };
}

/** The progress to the next level. */
function experience() {
  const track = bar('track', 'yellow', 524);
  const progress = track.getComponent(ProgressBar)!;
  const count = localText('amount', { name: 'count', label: { fontSize: 36, wrap: false } });
  const level = localText('amount', { name: 'level', y: 2, label: { fontSize: 40, wrap: false } });
  const medal = node({
    name: 'medal',
    width: 96,
    height: 96,
    components: [picture('passes/level-reached'), at({ left: 0 })],
    children: [level.node],
  });
  track.attach(at({ left: 62, right: 14 }));
  track.addChild(count.node);
  // The track is stretched to its place, so the filling is tied to the track's left end.
  const fill = track.child('fill')!;
  fill.attach(at({ left: TRACK_MARGIN }));
  const frame = node({
    name: 'experience',
    width: 600,
    height: 96,
    components: [at({ right: 36, top: 140 })],
    children: [track, medal],
  });
  return { node: frame, progress, count: count.label, level: level.label };
}

/** Tabs, time, level and the button that sells the pass. */
export function mainFrame(hasTasks = true, look = GOLDEN): Node {
  const rewards = tab('rewards', 'battlePassRewardsTab', 'icons/gift', 74);
  const tasks = tab('tasks', 'battlePassTasksTab', 'icons/list', 74 + TAB.width + 8);
  tasks.node.active = hasTasks;
  const experienceBar = experience();
  const timer = countdownPill({ anchorX: 0, components: [at({ left: 150, top: 34 })] });
  const info = infoButton({ components: [at({ left: 20, top: 8 })] });
  const buy = buyButton(look);
  buy.node.attach(at({ horizontalCenter: 0, bottom: 2 }));
  const owned = ownedSign(look);
  const layout = make(BattlePassMainWindowLayoutComponent, {
    _buyPassButton: buy.node,
    _buyPassButtonLabel: buy.label,
    _buyPassButtonSpinner: buy.spinner,
    _hasPassMessage: owned,
    _timer: timer.timer,
    _rewardsTabOn: rewards.on,
    _rewardsTabOff: rewards.off,
    _rewardsTabIcon: rewards.icon,
    _tasksTabOn: tasks.on,
    _tasksTabOff: tasks.off,
    _tasksTabIcon: tasks.icon,
    _expBarNode: experienceBar.node,
    _progressBar: experienceBar.progress,
    _progressLabel: experienceBar.count,
    _levelLabel: experienceBar.level,
  });
  const frame = node({
    name: 'frame',
    components: [filling(), layout],
    children: [rewards.node, tasks.node, experienceBar.node, timer.node, info, buy.node, owned],
  });
  // A single tab is always open. To show it again would replace the reward that a lesson points at.
  if (hasTasks) callOnTap(rewards.node, layout, 'handleRewardsTabClick');
  callOnTap(tasks.node, layout, 'handleTasksTabClick');
  callOnTap(info, layout, 'handleInfoClick');
  callOnTap(buy.node, layout, 'handleBuyClick');
  return frame;
}

function ownedSign({ ticket, owned: key }: PassLook): Node {
  const words = localText('body', {
    name: 'words',
    key,
    label: { fontSize: 42, wrap: false },
  });
  return node({
    name: 'owned',
    height: 96,
    active: false,
    components: [
      sheet('counters/pill'),
      make(Layout, { type: 'row', resize: 'container', spacingX: 14, paddingLeft: 30, paddingRight: 38 }),
      at({ horizontalCenter: 0, bottom: 18 }),
    ],
    children: [node({ name: 'ticket', width: 96, height: 64, components: [picture(ticket)] }), words.node],
  });
}
