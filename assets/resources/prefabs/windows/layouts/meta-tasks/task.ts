import { definePrefab } from '@quorvane/stage';
import { taskRow } from '#assets/kit/windows/taskRow';

/** A task in a list of two or three. Three of them fill the window. */
export default definePrefab(() => taskRow({ height: 236, fontSize: 42 }));
