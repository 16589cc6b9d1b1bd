import { definePrefab } from '@quorvane/stage';
import { effect } from '../../../kit/boardParts';

export default definePrefab(() => effect('landingAnim'));
