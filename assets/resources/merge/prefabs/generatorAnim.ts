import { definePrefab } from '@quorvane/stage';
import { livingMark, onGold } from '../../../kit/itemMarks';

export default definePrefab(() => onGold(livingMark('generatorAnim')));
