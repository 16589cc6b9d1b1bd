import { definePrefab } from '@quorvane/stage';
import { passTicket } from '../../../../../../kit/pass/rowHeads';

export default definePrefab(() => passTicket());
