import { definePrefab, Label } from '@quorvane/stage';
import { rewardIcon } from '../../kit/rewardIcon';

/** One of the things in a present. */
export default definePrefab(() => {
  const icon = rewardIcon(76);
  const amount = icon.child('amount')!;
  amount.y = -28;
  amount.getComponent(Label)!.fontSize = 32;
  return icon;
});
