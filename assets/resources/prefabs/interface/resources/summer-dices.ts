import { definePrefab } from '@quorvane/stage';
import { diceCounter } from '#assets/kit/hud/diceCounter';

export default definePrefab(() => diceCounter('summerdices', 'summerBoardGame'));
