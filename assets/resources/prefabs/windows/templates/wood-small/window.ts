import { definePrefab } from '@quorvane/stage';
import { gameWindow } from '#assets/kit/windows/gameWindow';
import { woodWindow } from '#assets/kit/woodWindow';

export default definePrefab(() =>
  gameWindow(woodWindow({ frame: 'windows/woodSmall', width: 960, height: 640, border: 38 })),
);
