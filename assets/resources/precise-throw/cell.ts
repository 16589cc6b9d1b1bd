import { definePrefab } from '@quorvane/stage';
import { cell } from '../../kit/boardParts';

export default definePrefab(() => cell('cell'));
