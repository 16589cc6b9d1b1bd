import { scripts } from './scripts';
import { textsOf } from './table';

/** The English texts of all dialogs. */
export default Object.fromEntries(Object.values(scripts).flatMap(textsOf));
