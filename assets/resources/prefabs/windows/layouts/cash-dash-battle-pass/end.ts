import { definePrefab } from '@quorvane/stage';
import { wordsWithPicture } from '../../../../../kit/pass/eventPages';

export default definePrefab(() => wordsWithPicture('cashDashEnd', 'resources/cashDashLevel'));
