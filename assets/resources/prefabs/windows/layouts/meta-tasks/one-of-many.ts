import { definePrefab } from '@quorvane/stage';
import { taskRow } from '../../../../../kit/windows/taskRow';

/** A task in a list of more than three, low enough for the fourth one's upper edge to be seen. */
export default definePrefab(() => taskRow({ height: 208, fontSize: 40 }));
