import { definePrefab } from '@quorvane/stage';
import { toy } from '../../kit/throwParts';

export default definePrefab(() => toy('snake', 90));
