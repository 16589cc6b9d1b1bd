import { definePrefab } from '@quorvane/stage';
import { taskRow } from '../../../../../kit/windows/taskRow';

export default definePrefab(() => taskRow({ height: 200, icon: 124, fontSize: 40 }));
