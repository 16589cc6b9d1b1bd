import { definePrefab } from '@quorvane/stage';
import { extendedButton } from '#assets/kit/extendedButton';

/** Like `button`, but without the second icon, which shows the resource of a price. No window uses it yet. */
export default definePrefab(() =>
  extendedButton({ width: 340, height: 128, fontSize: 54, icon: 76, rise: 9 }),
);
