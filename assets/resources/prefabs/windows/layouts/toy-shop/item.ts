import { definePrefab } from '@quorvane/stage';
import { toyCard } from '#assets/kit/shop/toyCard';

export default definePrefab(() => toyCard({ width: 300, zoom: 1.3 }));
