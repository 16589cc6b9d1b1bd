import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../kit/boardParts';

export default definePrefab(() => decorator('cellTask'));
