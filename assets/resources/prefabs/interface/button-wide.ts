import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

/** For lists of equal choices, and for longer labels. */
export default definePrefab(() => gameButton({ width: 500, height: 128, fontSize: 50, icon: 76, rise: 9 }));
