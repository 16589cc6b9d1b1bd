import { definePrefab } from '@quorvane/stage';
import { button } from '../../../kit/buttons';

export default definePrefab(() =>
  button({ suffix: '', width: 340, height: 128, fontSize: 54, icon: 76, rise: 9 }),
);
