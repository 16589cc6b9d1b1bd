import { definePrefab } from '@quorvane/stage';
import { offerGroup } from '#assets/kit/shop/offerGroup';

export default definePrefab(() => offerGroup());
