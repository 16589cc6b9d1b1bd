import { definePrefab } from '@quorvane/stage';
import { shopButton } from '#assets/kit/shop/shopButton';

/** As large as the other buttons on the edge of a window. */
export default definePrefab(() => shopButton({ width: 340, height: 128, fontSize: 54, icon: 72, rise: 9 }));
