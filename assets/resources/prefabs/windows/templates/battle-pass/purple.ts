import { definePrefab } from '@quorvane/stage';
import { passWindow } from '#assets/kit/pass/passWindow';

export default definePrefab(() => passWindow('purple'));
