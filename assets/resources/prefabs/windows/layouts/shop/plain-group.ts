import { definePrefab } from '@quorvane/stage';
import { plainGroup } from '../../../../../kit/shop/offerGroup';

/** The window's title says what it is. */
export default definePrefab(() => plainGroup());
