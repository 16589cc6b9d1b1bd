import { definePrefab, make, node } from '@quorvane/stage';
import { CoverComponent } from '../../../kit/CoverComponent';
import { picture } from '../../../kit/pictures';

export default definePrefab(() =>
  node({ name: 'background', components: [picture('scenery/room'), make(CoverComponent)] }),
);
