import { definePrefab } from '@quorvane/stage';
import { speechBox } from '../../../kit/speechBox';

export default definePrefab(speechBox);
