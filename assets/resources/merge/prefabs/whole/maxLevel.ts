import { definePrefab } from '@quorvane/stage';
import { sign } from '#assets/kit/itemMarks';

/** A crown on the last item of a line. */
export default definePrefab(() => sign('maxLevel'));
