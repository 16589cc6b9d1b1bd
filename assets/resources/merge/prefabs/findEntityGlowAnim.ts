import { definePrefab } from '@quorvane/stage';
import { burst } from '#assets/kit/itemMarks';

/** Glows on the items that give what the player is looking for. */
export default definePrefab(() => burst('findEntityGlowAnim'));
