import { definePrefab } from '@quorvane/stage';
import { gift } from '#assets/kit/gift';

export default definePrefab(gift);
