import { definePrefab } from '@quorvane/stage';
import { plainGroup } from '../../../../../kit/shop/offerGroup';

export default definePrefab(() => plainGroup());
