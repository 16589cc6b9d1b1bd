import { definePrefab } from '@quorvane/stage';
import { oneGroup } from '#assets/kit/shop/oneGroup';

export default definePrefab(() => oneGroup());
