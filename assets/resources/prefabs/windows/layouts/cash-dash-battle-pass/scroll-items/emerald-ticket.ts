import { definePrefab } from '@quorvane/stage';
import { EMERALD } from '#assets/kit/pass/passLook';
import { passTicket } from '#assets/kit/pass/rowHeads';

export default definePrefab(() => passTicket(EMERALD));
