import { definePrefab } from '@quorvane/stage';
import { plainGroup } from '#assets/kit/shop/offerGroup';

export default definePrefab(() => plainGroup());
