import { definePrefab } from '@quorvane/stage';
import { toy } from '#assets/kit/throwParts';

export default definePrefab(() => toy('snake'));
