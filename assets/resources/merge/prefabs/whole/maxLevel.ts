import { definePrefab } from '@quorvane/stage';
import { sign } from '../../../../kit/itemMarks';

/** A crown on the last item of a line. */
export default definePrefab(() => sign('maxLevel'));
