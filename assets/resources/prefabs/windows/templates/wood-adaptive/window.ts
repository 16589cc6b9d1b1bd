import { definePrefab } from '@quorvane/stage';
import { adaptiveWoodWindow } from '#assets/kit/woodWindow';

export default definePrefab(() =>
  adaptiveWoodWindow({ frame: 'windows/woodAdaptive', width: 1100, border: 44 }),
);
