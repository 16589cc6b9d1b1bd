import { definePrefab } from '@quorvane/stage';
import { toySign } from '../../kit/throwParts';

export default definePrefab(() => toySign('snake'));
