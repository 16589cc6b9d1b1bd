import { definePrefab } from '@quorvane/stage';
import { BOARD_GAME } from '#assets/kit/pass/passLook';
import { passPointers } from '#assets/kit/pass/rowHeads';

export default definePrefab(() => passPointers(BOARD_GAME));
