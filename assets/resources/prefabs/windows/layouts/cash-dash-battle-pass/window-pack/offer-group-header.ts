import { definePrefab } from '@quorvane/stage';
import { groupHeader } from '#assets/kit/shop/groupHeader';

export default definePrefab(() => groupHeader());
