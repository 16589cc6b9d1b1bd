import { definePrefab } from '@quorvane/stage';
import { spineView } from '../../../kit/dice-board/look';

export default definePrefab(() => spineView('cell'));
