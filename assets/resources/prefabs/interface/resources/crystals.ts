import { definePrefab } from '@quorvane/stage';
import { counter } from '#assets/kit/hud/counter';

export default definePrefab(() => counter('crystals', 'crystal', { hasMore: true }));
