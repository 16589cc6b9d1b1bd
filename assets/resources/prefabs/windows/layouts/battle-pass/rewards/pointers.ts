import { definePrefab } from '@quorvane/stage';
import { passPointers } from '#assets/kit/pass/rowHeads';

export default definePrefab(() => passPointers());
