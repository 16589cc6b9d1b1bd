import { definePrefab } from '@quorvane/stage';
import { taskCard } from '#assets/kit/pass/tasksPage';

export default definePrefab(() => taskCard());
