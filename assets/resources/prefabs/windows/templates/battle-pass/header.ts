import { definePrefab } from '@quorvane/stage';
import { passHeader } from '../../../../../kit/pass/passWindow';

export default definePrefab(() => passHeader());
