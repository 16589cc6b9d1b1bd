import { definePrefab } from '@quorvane/stage';
import { taskRow } from '../../../../../kit/windows/taskRow';

/** So low that the fourth peeps out, and says that there are more. */
export default definePrefab(() => taskRow({ height: 208, fontSize: 40 }));
