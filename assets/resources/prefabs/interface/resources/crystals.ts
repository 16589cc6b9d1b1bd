import { definePrefab } from '@quorvane/stage';
import { counter } from '../../../../kit/hud/counter';

export default definePrefab(() => counter('crystals', 'crystal', { hasMore: true }));
