import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '#assets/kit/pass/mainFrame';
import { EMERALD } from '#assets/kit/pass/passLook';

/** Replaces `content` while the championship runs. So far both look the same. The pass has no tasks. */
export default definePrefab(() => mainFrame(false, EMERALD));
