import { definePrefab } from '@quorvane/stage';
import { fewCards } from '../../../../../kit/shop/oneGroup';

export default definePrefab(() => fewCards());
