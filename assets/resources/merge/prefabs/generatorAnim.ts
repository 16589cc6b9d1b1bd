import { definePrefab } from '@quorvane/stage';
import { livingMark } from '../../../kit/itemMarks';

export default definePrefab(() => livingMark('generatorAnim'));
