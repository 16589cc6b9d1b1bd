import { scripts } from './scripts';
import { textsOf } from './table';

/** The English texts of all dialogs, by the keys that translations use, too. */
export default Object.fromEntries(Object.values(scripts).flatMap(textsOf));
