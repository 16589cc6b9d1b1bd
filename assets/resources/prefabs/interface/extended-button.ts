import { definePrefab } from '@quorvane/stage';
import { extendedButton } from '../../../kit/extendedButton';

export default definePrefab(() =>
  extendedButton({ suffix: '', width: 340, height: 128, fontSize: 54, icon: 76, rise: 9 }),
);
