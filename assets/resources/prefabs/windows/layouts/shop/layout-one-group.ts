import { definePrefab } from '@quorvane/stage';
import { oneGroup } from '../../../../../kit/shop/oneGroup';

export default definePrefab(() => oneGroup());
