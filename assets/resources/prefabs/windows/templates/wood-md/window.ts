import { definePrefab } from '@quorvane/stage';
import { woodWindow } from '../../../../../kit/woodWindow';

export default definePrefab(() => woodWindow({ frame: 'wood', width: 1240, height: 860, border: 50 }));
