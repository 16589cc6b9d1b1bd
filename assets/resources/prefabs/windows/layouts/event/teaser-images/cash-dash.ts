import { definePrefab } from '@quorvane/stage';
import { eventPlace } from '../../../../../../kit/windows/eventPlace';

export default definePrefab(() => eventPlace('cashDash', 'cashDashWindowHeader'));
