import { definePrefab } from '@quorvane/stage';
import { EMERALD } from '../../../../../../kit/pass/passLook';
import { passTicket } from '../../../../../../kit/pass/rowHeads';

export default definePrefab(() => passTicket(EMERALD));
