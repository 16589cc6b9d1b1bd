import { definePrefab } from '@quorvane/stage';
import { purseRow, steadyCounter } from '#assets/kit/hud/counter';

/** The player's crystals, for windows in which they can be spent or bought. */
export default definePrefab(() => purseRow(steadyCounter('crystal')));
