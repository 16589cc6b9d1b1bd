import { definePrefab } from '@quorvane/stage';
import { videoButton } from '../../../../../../kit/shop/videoButton';

export default definePrefab(() =>
  videoButton({ suffix: '-small', width: 250, height: 88, fontSize: 42, icon: 50, rise: 7 }),
);
