import { definePrefab } from '@quorvane/stage';
import { bubble } from '../../../kit/bubble';

export default definePrefab(() => bubble('bubble'));
