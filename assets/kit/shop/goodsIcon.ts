import { Label, make, type Node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { frameOf } from '../pictures';
import { rewardIcon } from '../rewardIcon';
import { GoodsLayoutComponent } from './GoodsLayoutComponent';

/**
 * The pictures of rubies, with the least number for each. These numbers lie between the sizes of the shop's
 * ruby packs, even while an event adds rubies to the packs.
 */
const HEAPS = [
  [90, 'gems/handful'],
  [200, 'gems/bowl'],
  [500, 'gems/sack'],
  [1200, 'gems/chest'],
  [3000, 'gems/cart'],
] as const;

/** A reward's icon with its amount underneath, in a strip that is `below` units high. */
export function countedIcon(size: number, below: number): Node {
  const icon = rewardIcon(size);
  for (const part of icon.children) part.y = below / 2;
  const amount = icon.child('amount')!;
  Object.assign(amount, { x: 0, y: 4 - size / 2, anchorX: 0.5 });
  amount.getComponent(Label)!.fontSize = Math.round(1.1 * below);
  return icon;
}

/** A thing that is sold, many rubies as a heap. The amount is only shown if `below` gives it a height. */
export function goodsIcon(size: number, below = 0): Node {
  const icon = below ? countedIcon(size, below) : rewardIcon(size);
  const _resourceIconComponent = icon.getComponent(ResourceIconComponent)!;
  _resourceIconComponent._dontShowAmount = !below;
  const _heaps = HEAPS.map(([least, path]) => [least, frameOf(path)] as const);
  return icon.attach(make(GoodsLayoutComponent, { _resourceIconComponent, _heaps }));
}
