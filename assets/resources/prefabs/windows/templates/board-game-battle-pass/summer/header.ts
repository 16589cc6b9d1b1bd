import { definePrefab } from '@quorvane/stage';
import { gameHeader } from '../../../../../../kit/windows/gameHeader';

export default definePrefab(() => gameHeader('blue', 900));
