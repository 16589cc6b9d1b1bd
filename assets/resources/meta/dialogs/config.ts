import { scripts } from '#assets/dialogs/form/scripts';
import { rowsOf } from '#assets/dialogs/form/table';

/** All that the characters say: in the rooms, during events and in lessons. */
export default Object.values(scripts).flat().flatMap(rowsOf);
