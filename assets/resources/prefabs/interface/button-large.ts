import { definePrefab } from '@quorvane/stage';
import { button } from '../../../kit/buttons';

export default definePrefab(() =>
  button({ suffix: '-large', width: 460, height: 168, fontSize: 72, icon: 100, rise: 12 }),
);
