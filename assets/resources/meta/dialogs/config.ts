import { frontYard } from '../../../dialogs/frontYard';
import { studio } from '../../../dialogs/studio';

/** All that the characters say, room by room. */
export default [...frontYard, ...studio];
