import { definePrefab } from '@quorvane/stage';
import { animatedSign } from '../../../kit/itemMarks';

export default definePrefab(() => animatedSign('closedChest'));
