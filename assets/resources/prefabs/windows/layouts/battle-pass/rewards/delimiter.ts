import { definePrefab } from '@quorvane/stage';
import { progressMark } from '../../../../../../kit/pass/safeCard';

export default definePrefab(() => progressMark());
