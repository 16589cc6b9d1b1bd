import { definePrefab } from '@quorvane/stage';
import { animatedSign, onGold } from '#assets/kit/itemMarks';

/** Lightning on an item that costs energy each time it gives something. */
export default definePrefab(() => onGold(animatedSign('lightning')));
