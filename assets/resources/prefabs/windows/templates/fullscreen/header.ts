import { definePrefab } from '@quorvane/stage';
import { gameHeader } from '#assets/kit/windows/gameHeader';

export default definePrefab(() => gameHeader('orange', 900));
