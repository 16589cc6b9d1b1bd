import { definePrefab } from '@quorvane/stage';
import { passPointers } from '../../../../../../kit/pass/rowHeads';

export default definePrefab(() => passPointers());
