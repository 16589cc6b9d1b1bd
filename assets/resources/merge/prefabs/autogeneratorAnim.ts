import { definePrefab } from '@quorvane/stage';
import { animatedMark, onGold } from '../../../kit/itemMarks';

export default definePrefab(() => onGold(animatedMark('autogeneratorAnim')));
