import { definePrefab } from '@quorvane/stage';
import { gameWindow } from '#assets/kit/windows/gameWindow';
import { woodWindow } from '#assets/kit/woodWindow';

export default definePrefab(() =>
  gameWindow(woodWindow({ frame: 'windows/wood', width: 1240, height: 860, border: 50 })),
);
