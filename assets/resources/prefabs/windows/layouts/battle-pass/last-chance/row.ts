import { definePrefab } from '@quorvane/stage';
import { cardRow } from '../../../../../../kit/shop/offerGroup';

/** As high as its only card, with the button on the edge. */
export default definePrefab(() => cardRow(540));
