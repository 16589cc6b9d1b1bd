import { definePrefab } from '@quorvane/stage';
import { progressMark } from '#assets/kit/pass/safeCard';

export default definePrefab(() => progressMark());
