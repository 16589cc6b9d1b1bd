import { definePrefab } from '@quorvane/stage';
import { burst } from '#assets/kit/itemMarks';

/** Dust where an item lands. */
export default definePrefab(() => burst('landingAnim'));
