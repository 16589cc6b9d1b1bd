import { Button, Layout, make, type Node, node, ProgressBar, Sprite } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { BattlePassTaskComponent } from '#scripts/meta/windows/battle-pass/BattlePassTaskComponent';
import { BattlePassTasksWindowLayoutComponent } from '#scripts/meta/windows/battle-pass/BattlePassTasksWindowLayoutComponent';
import { bar } from '../bars';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { filling } from '../place';
import { countdownPill } from './mainFrame';
import { ZoomComponent } from './ZoomComponent';

const CARD = { width: 584, height: 280 };
const GAP = 16;
/** The height of the titles above the cards. */
const TITLE = 84;
const PAGE = { width: 3 * CARD.width + 2 * GAP, height: 2 * CARD.height + GAP + TITLE };

const title = (name: string, key: TextKey): Node =>
  localText('body', { name, key, height: 70, label: { fontSize: 44, wrap: false } }).node;

/** Tasks that are always there, and those of the day. */
export function tasksPage(): Node {
  const timer = countdownPill();
  const cards = (name: string, columns: number, x: number): Node => {
    const width = columns * CARD.width + (columns - 1) * GAP;
    return node({
      name,
      x,
      y: PAGE.height / 2 - TITLE,
      anchorX: 0,
      anchorY: 1,
      width,
      components: [make(Layout, { type: 'grid', resize: 'container', spacingX: GAP, spacingY: GAP })],
    });
  };
  const left = -PAGE.width / 2;
  const second = left + CARD.width + GAP;
  const [always, daily] = [cards('always', 1, left), cards('daily', 2, second)];
  const top = { y: PAGE.height / 2 - 40, anchorX: 0 };
  const today = node({
    name: 'today',
    x: second + 12,
    ...top,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 28 })],
    children: [title('words', 'battlePassDailyTasks'), timer.node],
  });
  const forever = title('forever', 'battlePassPermanentTasks');
  Object.assign(forever, { x: left + 12, ...top });
  const page = node({ name: 'page', ...PAGE, children: [forever, today, always, daily] });
  const zoom = make(ZoomComponent, { _width: PAGE.width, _height: PAGE.height });
  const layout = make(BattlePassTasksWindowLayoutComponent, {
    _dailyTasksTimer: timer.timer,
    _permanentTasksLayout: always,
    _dailyTasksLayout: daily,
  });
  const content = node({ name: 'zoom', components: [zoom], children: [page] });
  return node({ name: 'tasks', components: [filling(), layout], children: [content] });
}

/** The pictures of what a task can ask for, by the field of `BattlePassTaskComponent`. */
const SUBJECTS = {
  _ruby: 'resources/crystal',
  _energy: 'resources/energy',
  _money: 'resources/money',
  _trophy: 'resources/cup',
  _mergeItems: 'resources/mergeItem',
} as const;

/** Shows what to do, the progress, and the reward. A tap tells how to get the item. */
export function taskCard(): Node {
  const left = -CARD.width / 2;
  const icon = { x: left + 92, y: 34, width: 132, height: 132, active: false };
  // The nodes are named after the pictures, without `resources/`.
  const subjects = Object.entries(SUBJECTS).map(
    ([field, path]) => [field, node({ name: path.slice(10), ...icon, components: [picture(path)] })] as const,
  );
  const item = make(Sprite);
  const frame = node({
    name: 'subject',
    x: icon.x,
    y: icon.y,
    width: 160,
    height: 160,
    components: [sheet('orders/part')],
  });
  const words = localText('body', {
    name: 'words',
    x: left + 190,
    y: 56,
    anchorX: 0,
    width: CARD.width - 216,
    height: 128,
    label: { fontSize: 40, overflow: 'shrink', align: 'left' },
  });
  const progressBar = bar('progress', 'green', 300);
  Object.assign(progressBar, { x: left + 182, y: 70 - CARD.height / 2 });
  const count = localText('amount', { name: 'count', label: { fontSize: 34, wrap: false } });
  progressBar.addChild(count.node);
  const reward = node({ name: 'reward', x: -left - 104, y: 74 - CARD.height / 2, scale: 0.8 });
  const done = node({
    name: 'done',
    x: -left - 104,
    y: 74 - CARD.height / 2,
    scale: 1.5,
    active: false,
    components: [picture('marks/ready')],
  });
  const lockWords = localText('button', {
    name: 'words',
    key: 'battlePassTaskLocked',
    y: -66,
    width: CARD.width - 60,
    height: 70,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  const lock = node({
    name: 'lock',
    active: false,
    components: [sheet('panels/dark'), filling(6), make(Button, { transition: 'none' })],
    children: [
      node({ name: 'ticket', y: 28, scale: 0.6, components: [picture('passes/ticket')] }),
      lockWords.node,
    ],
  });
  const layout = make(BattlePassTaskComponent, {
    ...Object.fromEntries(subjects),
    _progressLabel: count.label,
    _progressBar: progressBar.getComponent(ProgressBar),
    _description: words.label,
    _completeMark: done,
    _rewardHolder: reward,
    _premiumLock: lock,
    _entitySprite: item,
  });
  const root = node({
    name: 'task',
    ...CARD,
    components: [sheet('panels/parchment'), make(Button, { transition: 'scale' }), layout],
    children: [
      frame,
      ...subjects.map(([, subject]) => subject),
      node({ name: 'item', ...icon, components: [item] }),
      words.node,
      progressBar,
      reward,
      done,
      lock,
    ],
  });
  callOnTap(root, layout, 'showEntityInfo');
  callOnTap(lock, layout, 'onPremiumLockClick');
  return root;
}
