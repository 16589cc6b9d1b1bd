import { definePrefab } from '@quorvane/stage';
import { bubble } from '#assets/kit/bubble';

export default definePrefab(() => bubble('bubble'));
