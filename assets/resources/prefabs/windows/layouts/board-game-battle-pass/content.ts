import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '#assets/kit/pass/mainFrame';
import { BOARD_GAME } from '#assets/kit/pass/passLook';

export default definePrefab(() => mainFrame(false, BOARD_GAME));
