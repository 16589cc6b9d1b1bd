import { definePrefab } from '@quorvane/stage';
import { taskRow } from '#assets/kit/windows/taskRow';

/** A task in a list of more than three. Its height lets the player see the upper edge of the fourth. */
export default definePrefab(() => taskRow({ height: 208, fontSize: 40 }));
