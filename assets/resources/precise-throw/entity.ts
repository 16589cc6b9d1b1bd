import { definePrefab, make, node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { THROW_CELL } from '../../kit/throwParts';

/** For anything without a picture of its own. */
export default definePrefab(() =>
  node({ name: 'entity', width: THROW_CELL, height: THROW_CELL, components: [make(EntityViewComponent)] }),
);
