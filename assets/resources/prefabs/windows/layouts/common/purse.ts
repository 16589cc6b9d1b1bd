import { definePrefab } from '@quorvane/stage';
import { purseRow, steadyCounter } from '../../../../../kit/hud/counter';

/** The currency that a window's offers are paid with. */
export default definePrefab(() => purseRow(steadyCounter('crystal')));
