import { definePrefab } from '@quorvane/stage';
import { offerCard } from '../../../../../../kit/shop/offerCard';

/** Has room for all that the player would still get. */
export default definePrefab(() =>
  offerCard({ width: 1000, height: 460, fontSize: 46, paper: 'passes/gold', rise: 10 }),
);
