import { definePrefab } from '@quorvane/stage';
import { gameButton } from '../../../../../../kit/windows/gameButton';

/** Sells an offer. */
export default definePrefab(() =>
  gameButton({ suffix: '-small', width: 260, height: 88, fontSize: 40, icon: 54, rise: 7 }),
);
