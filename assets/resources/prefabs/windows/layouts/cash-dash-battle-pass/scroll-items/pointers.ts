import { definePrefab } from '@quorvane/stage';
import { EMERALD } from '#assets/kit/pass/passLook';
import { passPointers } from '#assets/kit/pass/rowHeads';

export default definePrefab(() => passPointers(EMERALD));
