import { definePrefab } from '@quorvane/stage';
import { woodWindow } from '../../../../../kit/woodWindow';

export default definePrefab(() => woodWindow({ frame: 'woodSmall', width: 960, height: 640, border: 38 }));
