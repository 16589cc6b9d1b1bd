import { definePrefab } from '@quorvane/stage';
import { farewell } from '../../../../../kit/pass/eventPages';

export default definePrefab(() => farewell('cashDashEnd', 'cashDash'));
