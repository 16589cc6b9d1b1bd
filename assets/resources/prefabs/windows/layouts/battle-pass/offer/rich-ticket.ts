import { definePrefab } from '@quorvane/stage';
import { offerTicket } from '../../../../../../kit/pass/offerTicket';

export default definePrefab(() => offerTicket('passRichTicketName', 3));
