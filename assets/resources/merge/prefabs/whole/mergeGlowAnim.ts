import { definePrefab } from '@quorvane/stage';
import { burst } from '#assets/kit/itemMarks';

/** The light of a merge, around the new item. */
export default definePrefab(() => burst('mergeGlowAnim'));
