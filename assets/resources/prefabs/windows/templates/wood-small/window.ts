import { definePrefab } from '@quorvane/stage';
import { woodWindow } from '#assets/kit/woodWindow';

export default definePrefab(() =>
  woodWindow({ frame: 'windows/woodSmall', width: 960, height: 640, border: 38 }),
);
