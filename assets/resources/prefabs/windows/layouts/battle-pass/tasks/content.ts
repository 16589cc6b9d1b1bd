import { definePrefab } from '@quorvane/stage';
import { tasksPage } from '#assets/kit/pass/tasksPage';

export default definePrefab(() => tasksPage());
