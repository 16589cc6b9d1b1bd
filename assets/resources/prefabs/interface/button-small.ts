import { definePrefab } from '@quorvane/stage';
import { button } from '../../../kit/buttons';

export default definePrefab(() =>
  button({ suffix: '-small', width: 240, height: 88, fontSize: 38, icon: 52, rise: 7 }),
);
