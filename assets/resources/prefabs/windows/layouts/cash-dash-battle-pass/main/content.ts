import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '../../../../../../kit/pass/mainFrame';
import { EMERALD } from '../../../../../../kit/pass/passLook';

/** This pass has no tasks, only rewards. */
export default definePrefab(() => mainFrame(false, EMERALD));
