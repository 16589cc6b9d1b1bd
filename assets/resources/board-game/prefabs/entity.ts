import { definePrefab, make, node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';

/** For an entity without a prefab of its own: only its decorators are visible. */
export default definePrefab(() => node({ name: 'entity', components: [make(EntityViewComponent)] }));
