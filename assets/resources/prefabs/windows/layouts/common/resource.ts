import { definePrefab, LabelOutline, make } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';
import { rewardIcon } from '../../../../../kit/rewardIcon';

/** A reward in a window. */
export default definePrefab(() => {
  const icon = rewardIcon(170);
  const amount = icon.child('amount');
  return icon.attach(
    make(ResourceIconLayoutComponent, {
      _resourceIconComponent: icon.getComponent(ResourceIconComponent),
      _label: amount,
      _labelOutline: amount?.getComponent(LabelOutline) ?? null,
    }),
  );
});
