import { definePrefab } from '@quorvane/stage';
import { offerTicket } from '../../../../../../kit/pass/offerTicket';

export default definePrefab(() => offerTicket('passTicketName', 2));
