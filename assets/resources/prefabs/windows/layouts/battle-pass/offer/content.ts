import { definePrefab } from '@quorvane/stage';
import { offerPage } from '#assets/kit/pass/offerTicket';

export default definePrefab(() => offerPage());
