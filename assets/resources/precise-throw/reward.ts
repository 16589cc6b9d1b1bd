import { definePrefab, Label } from '@quorvane/stage';
import { rewardIcon } from '../../kit/rewardIcon';

/** One of the things in a present. */
export default definePrefab(() => {
  const icon = rewardIcon(68);
  const amount = icon.child('amount')!;
  // The present scales it up: the letters are then 32 high and stay in their row.
  amount.y = -18;
  amount.getComponent(Label)!.fontSize = 26;
  return icon;
});
