import { definePrefab } from '@quorvane/stage';
import { taskRow } from '../../../../../kit/windows/taskRow';

/** Three of these fill the window. */
export default definePrefab(() => taskRow({ height: 236, fontSize: 42 }));
