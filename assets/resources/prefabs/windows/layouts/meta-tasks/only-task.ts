import { definePrefab } from '@quorvane/stage';
import { taskRow } from '../../../../../kit/windows/taskRow';

/** There is no other one. */
export default definePrefab(() => taskRow({ height: 260, fontSize: 42 }));
