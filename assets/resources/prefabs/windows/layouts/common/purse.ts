import { definePrefab } from '@quorvane/stage';
import { purseRow, steadyCounter } from '../../../../../kit/hud/counter';

/** What the offers of a window are paid with. */
export default definePrefab(() => purseRow(steadyCounter('crystal')));
