import { definePrefab } from '@quorvane/stage';
import { burst } from '../../../../kit/itemMarks';

/** Dust where an item lands. */
export default definePrefab(() => burst('landingAnim'));
