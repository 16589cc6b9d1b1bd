import { definePrefab } from '@quorvane/stage';
import { gameButton } from '../../../kit/windows/gameButton';

/** A price at the end of a row. */
export default definePrefab(() =>
  gameButton({ suffix: '', width: 236, height: 128, fontSize: 54, icon: 68, rise: 9 }),
);
