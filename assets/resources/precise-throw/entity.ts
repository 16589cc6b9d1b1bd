import { definePrefab, make, node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { THROW_CELL } from '#assets/kit/throwParts';

/** The view of every entity whose type has no prefab in this folder. */
export default definePrefab(() =>
  node({ name: 'entity', width: THROW_CELL, height: THROW_CELL, components: [make(EntityViewComponent)] }),
);
