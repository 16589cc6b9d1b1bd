import { definePrefab } from '@quorvane/stage';
import { animatedSign } from '#assets/kit/itemMarks';

/** A keyhole on a closed chest. */
export default definePrefab(() => animatedSign('closedChest'));
