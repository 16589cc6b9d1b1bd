import { definePrefab } from '@quorvane/stage';
import { gift } from '../../../kit/gift';

export default definePrefab(gift);
