import { definePrefab } from '@quorvane/stage';
import { animatedSign, onGold } from '../../../../kit/itemMarks';

/** The board uses this one instead of `../lightning`. */
export default definePrefab(() => onGold(animatedSign('lightning')));
