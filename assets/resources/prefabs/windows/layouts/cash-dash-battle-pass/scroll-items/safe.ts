import { definePrefab } from '@quorvane/stage';
import { safeCard } from '../../../../../../kit/pass/safeCard';

export default definePrefab(() => safeCard());
