import { definePrefab } from '@quorvane/stage';
import { taskRow } from '#assets/kit/windows/taskRow';

/** The only task in the list. */
export default definePrefab(() => taskRow({ height: 260, fontSize: 42 }));
