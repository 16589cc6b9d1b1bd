import { LabelOutline, make, type Node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';

/** Lets a window choose the reward that the icon shows. */
export function rewardLayout(icon: Node): Node {
  const amount = icon.child('amount');
  return icon.attach(
    make(ResourceIconLayoutComponent, {
      _resourceIconComponent: icon.getComponent(ResourceIconComponent),
      _label: amount,
      _labelOutline: amount?.getComponent(LabelOutline) ?? null,
    }),
  );
}
