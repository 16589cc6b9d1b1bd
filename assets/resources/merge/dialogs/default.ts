import { definePrefab } from '@quorvane/stage';
import { speechBox } from '../../../kit/speechBox';

/** The dialog box of tutorials. */
export default definePrefab(speechBox);
