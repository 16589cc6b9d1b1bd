import { definePrefab } from '@quorvane/stage';
import { fewCards } from '#assets/kit/shop/oneGroup';

/** A single group of offers in a wooden window. If it has only one card, the seller stands beside it. */
export default definePrefab(() => fewCards());
