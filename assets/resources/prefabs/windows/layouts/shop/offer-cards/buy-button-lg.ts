import { definePrefab } from '@quorvane/stage';
import { videoButton } from '../../../../../../kit/shop/videoButton';

/** On the lower edge of a pack. Nothing on it is larger than its price. */
export default definePrefab(() =>
  videoButton({ suffix: '', width: 350, height: 128, fontSize: 70, icon: 80, rise: 9 }),
);
