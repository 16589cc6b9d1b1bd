import { definePrefab } from '@quorvane/stage';
import { mainFrame } from '#assets/kit/pass/mainFrame';

export default definePrefab(() => mainFrame(false));
