import { definePrefab } from '@quorvane/stage';
import { extendedButton } from '../../../kit/extendedButton';

/** Wide enough for the longest name of a language. */
export default definePrefab(() =>
  extendedButton({ suffix: '', width: 420, height: 128, fontSize: 48, icon: 76, rise: 9 }),
);
