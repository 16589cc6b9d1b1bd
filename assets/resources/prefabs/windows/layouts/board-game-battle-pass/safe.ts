import { definePrefab } from '@quorvane/stage';
import { BOARD_GAME } from '#assets/kit/pass/passLook';
import { safeCard } from '#assets/kit/pass/safeCard';

export default definePrefab(() => safeCard(BOARD_GAME));
