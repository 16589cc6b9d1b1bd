import { definePrefab } from '@quorvane/stage';
import { adaptiveWoodWindow } from '../../../../../kit/woodWindow';

export default definePrefab(() => adaptiveWoodWindow({ frame: 'woodAdaptive', width: 1100, border: 44 }));
