import { definePrefab } from '@quorvane/stage';
import { speechBox } from '#assets/kit/speechBox';

/** The dialog box of tutorials. */
export default definePrefab(speechBox);
