import { definePrefab, Label, Layout, make } from '@quorvane/stage';
import { rewardIcon } from '#assets/kit/rewardIcon';
import { rewardLayout } from '#assets/kit/windows/rewardLayout';
import { TASK_REWARD } from '#assets/kit/windows/taskRow';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';

/** A task's reward. The icon is small, so that the task's name above it has room for two lines. */
export default definePrefab(() => {
  const icon = rewardIcon(TASK_REWARD);
  icon.getComponent(ResourceIconComponent)!._amountFormat = '+{0}';
  const amount = icon.child('amount')!;
  Object.assign(amount, { y: 0, anchorX: 0.5 });
  // Larger than is usual beside such a small icon, or it would be hard to read.
  amount.getComponent(Label)!.fontSize = 38;
  return rewardLayout(icon.attach(make(Layout, { type: 'row', resize: 'container', spacingX: 4 })));
});
