import { definePrefab } from '@quorvane/stage';
import { stageWindow } from '../kit/album/stageWindow';

export default definePrefab(() => stageWindow());
