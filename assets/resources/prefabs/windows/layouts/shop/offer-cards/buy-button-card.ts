import { definePrefab } from '@quorvane/stage';
import { videoButton } from '#assets/kit/shop/videoButton';

/** The button on the lower edge of a card. */
export default definePrefab(() => videoButton({ width: 320, height: 124, fontSize: 56, icon: 62, rise: 9 }));
