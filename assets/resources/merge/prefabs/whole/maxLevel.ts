import { definePrefab } from '@quorvane/stage';
import { sign } from '../../../../kit/itemMarks';

export default definePrefab(() => sign('maxLevel'));
