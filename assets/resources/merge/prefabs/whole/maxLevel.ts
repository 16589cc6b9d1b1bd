import { definePrefab } from '@quorvane/stage';
import { sign } from '../../../../kit/itemMarks';

/** The board uses this one instead of `../maxLevel`. */
export default definePrefab(() => sign('maxLevel'));
