import { definePrefab } from '@quorvane/stage';
import { offerTicket } from '#assets/kit/pass/offerTicket';

export default definePrefab(() => offerTicket('passTicketName', 2));
