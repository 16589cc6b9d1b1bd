import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '../../../../../../kit/pass/mainFrame';

export default definePrefab(() => mainFrame(false));
