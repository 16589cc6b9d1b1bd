import { Button, definePrefab, make } from '@quorvane/stage';
import { shopPurse } from '#assets/kit/shop/shopPurse';

/** The player's crystals, for windows in which they can be spent or bought. */
export default definePrefab(() => {
  // The counter sticks out of the frame, where taps would close the window.
  return shopPurse({ crystals: 'crystal' }).attach(make(Button));
});
