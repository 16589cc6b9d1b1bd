import { definePrefab } from '@quorvane/stage';
import { woodWindow } from '#assets/kit/woodWindow';

export default definePrefab(() =>
  woodWindow({ frame: 'windows/wood', width: 1240, height: 860, border: 50 }),
);
