import { definePrefab } from '@quorvane/stage';
import { albumTimer } from '#assets/kit/album/parts';

export default definePrefab(() => albumTimer());
