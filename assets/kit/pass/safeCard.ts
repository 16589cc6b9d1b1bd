import {
  Button,
  color,
  getAsset,
  LabelOutline,
  Layout,
  make,
  type Node,
  node,
  Prefab,
} from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { GrayscaleComponent } from '#scripts/meta/components/GrayscaleComponent';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { BattlePassDelimiterComponent } from '#scripts/meta/windows/battle-pass/BattlePassDelimiterComponent';
import { BattlePassSafeComponent } from '#scripts/meta/windows/battle-pass/BattlePassSafeComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { spinnerOf } from '../spinner';
import { GOLDEN, type PassLook } from './passLook';
import { STRIP } from './rewardStrip';

const CARD = { width: 360, height: STRIP.height - 8 };

const message = (key: TextKey): Node =>
  localText('body', {
    name: key,
    key,
    y: 222,
    width: CARD.width - 40,
    height: 150,
    active: false,
    label: { fontSize: 36, overflow: 'shrink' },
  }).node;

function cardButton(name: string, key: TextKey, paint: 'green' | 'yellow', outline: string): Node {
  const words = localText('button', {
    name: 'words',
    key,
    y: 8,
    width: 240,
    height: 80,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  words.node.getComponent(LabelOutline)!.color = color(outline);
  return node({
    name,
    y: 84 - CARD.height / 2,
    width: 290,
    height: 128,
    active: false,
    components: [sheet(`buttons/${paint}`), make(Button, { transition: 'scale' })],
    children: [words.node],
  });
}

/** The safe of a battle pass. It stands after the last level, and pays for every level beyond that. */
export function safeCard({ safes }: PassLook = GOLDEN): Node {
  const door = node({ name: 'safe', y: 40, scale: 0.9, components: [picture('passes/safe')] });
  // "raw" is a text that consists only of the number that it is filled with.
  const count = localText('button', { name: 'count', key: 'raw', label: { fontSize: 40, wrap: false } });
  const badge = node({
    name: 'badge',
    x: 96,
    y: 130,
    width: 76,
    height: 76,
    active: false,
    components: [sheet('badges/red')],
    children: [count.node],
  });
  const row = make(Layout, { type: 'row', resize: 'container', spacingX: 16 });
  const rewards = make(RewardsSetComponent, {
    _layout: row,
    _rewardPrefab: getAsset(Prefab, 'resources/prefabs/windows/layouts/battle-pass/common/resource'),
    scale: 0.66,
  });
  const goods = node({ name: 'goods', y: -114, components: [row, rewards] });
  const open = cardButton('open', 'open', 'green', '#28590d');
  const buy = cardButton('buy', 'battlePassUnlock', 'yellow', '#85490a');
  const [later, now, needsPass] = [
    message('battlePassSafeLater'),
    message('battlePassSafeNow'),
    message(safes),
  ];
  const lock = node({
    name: 'lock',
    x: -96,
    y: 130,
    active: false,
    components: [picture('marks/lock')],
  });
  const spinner = spinnerOf(0.8, { active: false });
  buy.addChild(spinner);
  const layout = make(BattlePassSafeComponent, {
    _lockedNodes: [lock, buy, needsPass],
    _unlockedNodes: [open],
    _safesAmountNode: badge,
    _safesAmountTranslator: count.label,
    _rewardsSet: rewards,
    _receiveButton: open.getComponent(Button),
    _defaultUnlockedMessage: later,
    _hasSafeUnlockedMessage: now,
    _grayscaleComponent: make(GrayscaleComponent, { _grayscaleItems: [open] }),
    _buyPassButtonLabel: buy.child('words'),
    _buyPassButtonSpinner: spinner,
  });
  const card = node({
    name: 'card',
    ...CARD,
    components: [sheet('panels/blue')],
    children: [door, goods, later, now, needsPass, badge, lock, open, buy],
  });
  const root = node({
    name: 'safe',
    width: CARD.width + 24,
    height: STRIP.height,
    components: [layout, layout._grayscaleComponent!],
    children: [card],
  });
  callOnTap(open, layout, 'handleReceiveClick');
  callOnTap(buy, layout, 'handleBuyClick');
  return root;
}

/** The player's points towards the next level, on the line between that and the level before. */
export function progressMark(): Node {
  const words = localText('amount', {
    name: 'points',
    key: 'progressValue',
    label: { fontSize: 32, wrap: false },
  });
  return node({
    name: 'mark',
    width: 124,
    height: 62,
    components: [
      sheet('bubbles/tooltip'),
      make(BattlePassDelimiterComponent, { _progressLabel: words.label }),
    ],
    children: [words.node],
  });
}
