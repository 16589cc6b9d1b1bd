import { definePrefab } from '@quorvane/stage';
import { offerCard } from '../../../../../../../kit/shop/offerCard';

export default definePrefab(() =>
  offerCard({ width: 470, height: 460, fontSize: 42, paper: 'panels/parchment', rise: 26 }),
);
