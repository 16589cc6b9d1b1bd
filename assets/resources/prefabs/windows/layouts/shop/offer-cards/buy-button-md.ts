import { definePrefab } from '@quorvane/stage';
import { videoButton } from '#assets/kit/shop/videoButton';

/** A smaller button, for the steps of an item's line and the cards of a chain of offers. */
export default definePrefab(() =>
  videoButton({ pictures: 'small', width: 250, height: 88, fontSize: 42, icon: 50, rise: 7 }),
);
