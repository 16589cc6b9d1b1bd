import { definePrefab } from '@quorvane/stage';
import { toy } from '../../kit/throwParts';

export default definePrefab(() => toy('goose', 90));
