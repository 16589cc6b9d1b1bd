import { definePrefab } from '@quorvane/stage';
import { toySign } from '#assets/kit/throwParts';

export default definePrefab(() => toySign('rabbit'));
