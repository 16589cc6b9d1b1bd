import { definePrefab } from '@quorvane/stage';
import { EMERALD } from '#assets/kit/pass/passLook';
import { passTicket } from '#assets/kit/pass/rowHeads';

/** Replaces `emerald-ticket` while the championship runs. So far both look the same. */
export default definePrefab(() => passTicket(EMERALD));
