import { definePrefab } from '@quorvane/stage';
import { gameWindow } from '#assets/kit/windows/gameWindow';
import { adaptiveWoodWindow } from '#assets/kit/woodWindow';

export default definePrefab(() =>
  gameWindow(adaptiveWoodWindow({ frame: 'windows/woodAdaptive', width: 1100, border: 44 })),
);
