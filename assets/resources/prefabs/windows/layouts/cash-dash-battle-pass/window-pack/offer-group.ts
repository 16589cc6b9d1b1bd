import { definePrefab } from '@quorvane/stage';
import { offerGroup } from '../../../../../../kit/shop/offerGroup';

export default definePrefab(() => offerGroup());
