import { definePrefab } from '@quorvane/stage';
import { animatedSign, onGold } from '#assets/kit/itemMarks';

/** Turning arrows on an item that gives things by itself. The decorator is called "autogenerator". */
export default definePrefab(() => onGold(animatedSign('autogenerator')));
