import { definePrefab } from '@quorvane/stage';
import { taskRow } from '../../../../../kit/windows/taskRow';

/** Low enough for the upper edge of a fourth task to show that there are more. */
export default definePrefab(() => taskRow({ height: 208, fontSize: 40 }));
