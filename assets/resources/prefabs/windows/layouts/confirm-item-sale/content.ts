import { definePrefab } from '@quorvane/stage';
import { itemQuestion } from '#assets/kit/windows/itemQuestion';

export default definePrefab(() => itemQuestion('confirmItemSaleText'));
