import { BackdropController } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { sheet } from '../../../kit/pictures';

export default definePrefab(() =>
  node({ name: 'backdrop', components: [sheet('backdrop/shade'), make(BackdropController)] }),
);
