import { definePrefab } from '@quorvane/stage';
import { itemQuestion } from '../../../../../kit/windows/itemQuestion';

export default definePrefab(() => itemQuestion('confirmItemSaleText'));
