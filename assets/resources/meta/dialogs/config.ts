import { scripts } from '../../../dialogs/form/scripts';
import { rowsOf } from '../../../dialogs/form/table';

/** All that the characters say: in the rooms, during events and in lessons. */
export default Object.values(scripts).flat().flatMap(rowsOf);
