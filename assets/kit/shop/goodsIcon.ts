import { make, type Node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';
import { frameOf } from '../pictures';
import { rewardIcon } from '../rewardIcon';
import { GoodsLayoutComponent } from './GoodsLayoutComponent';

/** Between the amounts that the shop sells, also while an event adds something to them. */
const HEAPS = [
  [90, 'gems/handful'],
  [200, 'gems/bowl'],
  [500, 'gems/sack'],
  [1200, 'gems/chest'],
  [3000, 'gems/cart'],
] as const;

/** A single thing that is sold. The more rubies, the larger the heap. */
export function soleGoods(size: number): Node {
  const icon = rewardIcon(size);
  const _resourceIconComponent = icon.getComponent(ResourceIconComponent)!;
  _resourceIconComponent._dontShowAmount = true;
  const _heaps = HEAPS.map(([least, path]) => [least, frameOf(path)] as const);
  return icon.attach(make(GoodsLayoutComponent, { _resourceIconComponent, _heaps }));
}

/** One of the things that an offer brings. */
export function goodsIcon(size: number, hasAmount: boolean): Node {
  const icon = rewardIcon(size);
  const _resourceIconComponent = icon.getComponent(ResourceIconComponent)!;
  _resourceIconComponent._dontShowAmount = !hasAmount;
  return icon.attach(make(ResourceIconLayoutComponent, { _resourceIconComponent }));
}
