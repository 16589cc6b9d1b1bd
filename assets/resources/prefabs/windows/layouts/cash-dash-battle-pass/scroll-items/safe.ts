import { definePrefab } from '@quorvane/stage';
import { safeCard } from '#assets/kit/pass/safeCard';

export default definePrefab(() => safeCard());
