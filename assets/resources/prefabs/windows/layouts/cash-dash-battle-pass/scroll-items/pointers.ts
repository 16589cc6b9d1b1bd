import { definePrefab } from '@quorvane/stage';
import { EMERALD } from '../../../../../../kit/pass/passLook';
import { passPointers } from '../../../../../../kit/pass/rowHeads';

export default definePrefab(() => passPointers(EMERALD));
