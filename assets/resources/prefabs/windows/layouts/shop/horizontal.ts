import { definePrefab } from '@quorvane/stage';
import { cardRow } from '#assets/kit/shop/offerGroup';

export default definePrefab(() => cardRow());
