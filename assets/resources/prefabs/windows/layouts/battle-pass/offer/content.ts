import { definePrefab } from '@quorvane/stage';
import { offerPage } from '../../../../../../kit/pass/offerTicket';

export default definePrefab(() => offerPage());
