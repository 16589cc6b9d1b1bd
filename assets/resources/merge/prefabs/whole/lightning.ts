import { definePrefab } from '@quorvane/stage';
import { livingSign, onGold } from '../../../../kit/itemMarks';

export default definePrefab(() => onGold(livingSign('lightning')));
