import { definePrefab } from '@quorvane/stage';
import { ribbon } from '../../../../../kit/ribbon';

export default definePrefab(() => ribbon('blue', 700));
