import { definePrefab, make, node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';

/** Whoever has no prefab of his own: his decorators are all that is seen of him. */
export default definePrefab(() => node({ name: 'entity', components: [make(EntityViewComponent)] }));
