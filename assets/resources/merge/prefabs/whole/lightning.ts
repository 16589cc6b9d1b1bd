import { definePrefab } from '@quorvane/stage';
import { livingSign } from '../../../../kit/itemMarks';

export default definePrefab(() => livingSign('lightning'));
