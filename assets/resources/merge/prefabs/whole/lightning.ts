import { definePrefab } from '@quorvane/stage';
import { animatedSign, onGold } from '../../../../kit/itemMarks';

export default definePrefab(() => onGold(animatedSign('lightning')));
