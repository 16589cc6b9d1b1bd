import { definePrefab } from '@quorvane/stage';
import { burst } from '../../../../kit/itemMarks';

/** The board uses this one instead of `../mergeGlowAnim`. */
export default definePrefab(() => burst('mergeGlowAnim'));
