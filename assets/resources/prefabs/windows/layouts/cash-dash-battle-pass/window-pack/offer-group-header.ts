import { definePrefab } from '@quorvane/stage';
import { groupHeader } from '../../../../../../kit/shop/groupHeader';

export default definePrefab(() => groupHeader());
