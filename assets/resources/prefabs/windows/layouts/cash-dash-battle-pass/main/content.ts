import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '../../../../../../kit/pass/mainFrame';
import { EMERALD } from '../../../../../../kit/pass/passLook';

export default definePrefab(() => mainFrame(false, EMERALD));
