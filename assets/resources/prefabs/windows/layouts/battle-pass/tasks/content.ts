import { definePrefab } from '@quorvane/stage';
import { tasksPage } from '../../../../../../kit/pass/tasksPage';

export default definePrefab(() => tasksPage());
