import { definePrefab } from '@quorvane/stage';
import { albumTimer } from '../kit/album/parts';

export default definePrefab(() => albumTimer());
