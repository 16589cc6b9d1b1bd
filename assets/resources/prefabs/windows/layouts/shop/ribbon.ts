import { definePrefab } from '@quorvane/stage';
import { gameHeader } from '#assets/kit/windows/gameHeader';

/** The name of a pack. */
export default definePrefab(() => gameHeader('green', 900));
