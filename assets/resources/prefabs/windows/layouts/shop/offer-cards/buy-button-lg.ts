import { definePrefab } from '@quorvane/stage';
import { videoButton } from '#assets/kit/shop/videoButton';

/** The button on the lower edge of a large card, such as that of a pack. */
export default definePrefab(() => videoButton({ width: 350, height: 128, fontSize: 70, icon: 80, rise: 9 }));
