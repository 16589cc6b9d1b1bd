import { definePrefab } from '@quorvane/stage';
import { cell } from '#assets/kit/boardParts';

export default definePrefab(() => cell('cell'));
