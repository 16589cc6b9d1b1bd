import { definePrefab } from '@quorvane/stage';
import { ticketPicture } from '#assets/kit/pass/offerTicket';

export default definePrefab(() => ticketPicture('passes/emerald-ticket'));
