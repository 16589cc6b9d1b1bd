import { definePrefab } from '@quorvane/stage';
import { stageWindow } from '#assets/kit/album/stageWindow';

export default definePrefab(() => stageWindow());
