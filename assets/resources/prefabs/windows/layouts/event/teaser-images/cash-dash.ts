import { definePrefab, node } from '@quorvane/stage';
import { picture } from '../../../../../../kit/pictures';

export default definePrefab(() =>
  node({ name: 'picture', width: 360, height: 360, components: [picture('emblems/cashDash')] }),
);
