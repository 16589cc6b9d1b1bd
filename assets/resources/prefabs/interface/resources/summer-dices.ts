import { definePrefab } from '@quorvane/stage';
import { diceCounter } from '../../../../kit/hud/diceCounter';

export default definePrefab(() => diceCounter('summerdices', 'summerBoardGame'));
