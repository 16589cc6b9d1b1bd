import { definePrefab } from '@quorvane/stage';
import { toyCard } from '#assets/kit/shop/toyCard';

/** For groups of only a few toys. */
export default definePrefab(() => toyCard({ width: 440, zoom: 2 }));
