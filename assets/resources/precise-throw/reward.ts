import { definePrefab, Label } from '@quorvane/stage';
import { rewardIcon } from '#assets/kit/rewardIcon';

/** One of the things that a level pays. */
export default definePrefab(() => {
  const icon = rewardIcon(68);
  const amount = icon.child('amount')!;
  // `gift.ts` scales this by 1.25: the font size is then 32.5, and the letters stay clear of the level below.
  amount.y = -18;
  amount.getComponent(Label)!.fontSize = 26;
  return icon;
});
