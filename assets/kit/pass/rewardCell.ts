import { Button, color, LabelOutline, make, type Node, node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import {
  BattlePassResourceComponent,
  BattlePassResourcesLayoutComponent,
} from '#scripts/meta/windows/battle-pass/BattlePassResourceComponent';
import { BattlePassRewardComponent } from '#scripts/meta/windows/battle-pass/BattlePassRewardComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { rewardIcon } from '../rewardIcon';
import { CELL } from './rewardStrip';

/** The reward of a level, on a paper of its own. The whole cell is a button. */
export function rewardCell(paper: string): Node {
  const goods = node({ name: 'goods', y: 40 });
  const glow = node({
    name: 'glow',
    y: 36,
    width: 210,
    height: 210,
    components: [picture('board/glow')],
  });
  const wrap = node({
    name: 'wrap',
    ...CELL,
    components: [sheet(paper)],
    children: [glow, goods],
  });
  const words = localText('button', {
    name: 'words',
    key: 'receive',
    y: 7,
    width: 168,
    height: 60,
    label: { fontSize: 36, overflow: 'shrink', wrap: false },
  });
  words.node.getComponent(LabelOutline)!.color = color('#28590d');
  const take = node({
    name: 'take',
    y: 48 - CELL.height / 2,
    width: 196,
    height: 88,
    active: false,
    components: [sheet('buttons/green-small')],
    children: [words.node],
  });
  const lock = node({
    name: 'lock',
    x: CELL.width / 2 - 42,
    y: CELL.height / 2 - 42,
    active: false,
    components: [picture('marks/lock')],
  });
  const check = node({
    name: 'check',
    y: 48 - CELL.height / 2,
    scale: 1.1,
    active: false,
    components: [picture('marks/ready')],
  });
  const cell = make(BattlePassRewardComponent, {
    _wrap: wrap,
    _lock: lock,
    _buttonView: take,
    _check: check,
    _resourcesLayoutRoot: goods,
    _receiveButton: make(Button, { transition: 'scale' }),
  });
  const root = node({
    name: 'reward',
    ...CELL,
    components: [cell._receiveButton!, cell],
    children: [wrap, take, check, lock],
  });
  callOnTap(root, cell, 'handleReceiveClick');
  return root;
}

/** One thing in a cell. */
export function passResource(size = 150): Node {
  const icon = rewardIcon(size);
  const amount = icon.child('amount');
  return icon.attach(
    make(BattlePassResourceComponent, {
      _resourceIconComponent: icon.getComponent(ResourceIconComponent),
      _labelOutline: amount?.getComponent(LabelOutline) ?? null,
    }),
  );
}

/** Places for the things in a cell, side by side. Several are shown smaller than a single one. */
export function passResources(count: number): Node {
  const scale = count > 1 ? 0.66 : 1;
  const places = Array.from({ length: count }, (_, index) =>
    node({ name: `place${index}`, x: (index - (count - 1) / 2) * 100, scale }),
  );
  return node({
    name: 'resources',
    components: [make(BattlePassResourcesLayoutComponent, { _holders: places })],
    children: places,
  });
}
