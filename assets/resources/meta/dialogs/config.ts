import { scripts } from '../../../dialogs/form/scripts';
import { rowsOf } from '../../../dialogs/form/table';

/** All that the characters say, room by room. */
export default Object.values(scripts).flat().flatMap(rowsOf);
