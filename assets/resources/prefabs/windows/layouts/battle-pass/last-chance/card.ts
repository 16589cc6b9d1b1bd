import { definePrefab } from '@quorvane/stage';
import { offerCard } from '#assets/kit/shop/offerCard';

/** The card that sells a pass at its end. It has room for all rewards that the player would still get. */
export default definePrefab(() =>
  offerCard({ width: 1000, height: 480, fontSize: 52, paper: 'passes/gold', rise: 10, foot: 34 }),
);
