import { definePrefab } from '@quorvane/stage';
import { passTicket } from '#assets/kit/pass/rowHeads';

export default definePrefab(() => passTicket());
