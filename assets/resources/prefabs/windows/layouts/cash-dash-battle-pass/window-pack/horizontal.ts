import { definePrefab } from '@quorvane/stage';
import { cardRow } from '../../../../../../kit/shop/offerGroup';

export default definePrefab(() => cardRow());
