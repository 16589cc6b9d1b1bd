import { definePrefab } from '@quorvane/stage';
import { BOARD_GAME } from '#assets/kit/pass/passLook';
import { passTicket } from '#assets/kit/pass/rowHeads';

export default definePrefab(() => passTicket(BOARD_GAME));
