import { definePrefab } from '@quorvane/stage';
import { taskCard } from '../../../../../../kit/pass/tasksPage';

export default definePrefab(() => taskCard());
