import { definePrefab } from '@quorvane/stage';
import { passHeader } from '#assets/kit/pass/passWindow';

export default definePrefab(() => passHeader());
