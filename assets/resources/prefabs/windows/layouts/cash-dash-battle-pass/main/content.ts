import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '#assets/kit/pass/mainFrame';
import { EMERALD } from '#assets/kit/pass/passLook';

/** This pass has no tasks, only rewards. */
export default definePrefab(() => mainFrame(false, EMERALD));
