import { definePrefab } from '@quorvane/stage';
import { EMERALD } from '#assets/kit/pass/passLook';
import { safeCard } from '#assets/kit/pass/safeCard';

export default definePrefab(() => safeCard(EMERALD));
