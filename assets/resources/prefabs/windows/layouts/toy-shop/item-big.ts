import { definePrefab } from '@quorvane/stage';
import { toyCard } from '../../../../../kit/shop/toyCard';

export default definePrefab(() => toyCard({ width: 440, zoom: 2 }));
