import { definePrefab } from '@quorvane/stage';
import { plainGroup } from '#assets/kit/shop/offerGroup';

/** Has no header, as the window's title says what is sold. */
export default definePrefab(() => plainGroup());
