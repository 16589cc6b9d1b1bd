import { definePrefab } from '@quorvane/stage';
import { eventPlace } from '#assets/kit/windows/eventPlace';

export default definePrefab(() => eventPlace('boardGame', 'boardGameTitle'));
