import { definePrefab } from '@quorvane/stage';
import { gameButton } from '../../../kit/windows/gameButton';

/** A button in a list of equal choices. */
export default definePrefab(() =>
  gameButton({ suffix: '', width: 500, height: 128, fontSize: 50, icon: 76, rise: 9 }),
);
