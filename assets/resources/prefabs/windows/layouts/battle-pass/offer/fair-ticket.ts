import { definePrefab } from '@quorvane/stage';
import { offerTicket } from '#assets/kit/pass/offerTicket';

/** For the pass of the winter fair, which has no tasks, and rewards for its owners only on some levels. */
export default definePrefab(() => offerTicket('passTicketName', 2, 'newYearPassOfferText'));
