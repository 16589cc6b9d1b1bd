import { make, type Node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';
import { rewardIcon } from '../rewardIcon';

/** One of the things that an offer brings. */
export function goodsIcon(size: number, hasAmount: boolean): Node {
  const icon = rewardIcon(size);
  const _resourceIconComponent = icon.getComponent(ResourceIconComponent)!;
  _resourceIconComponent._dontShowAmount = !hasAmount;
  return icon.attach(make(ResourceIconLayoutComponent, { _resourceIconComponent }));
}
