import { definePrefab } from '@quorvane/stage';
import { burst } from '../../../kit/itemMarks';

export default definePrefab(() => burst('timerSkipAnim'));
