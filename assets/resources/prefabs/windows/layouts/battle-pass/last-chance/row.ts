import { definePrefab } from '@quorvane/stage';
import { cardRow } from '#assets/kit/shop/offerGroup';

/** High enough for the only card, with the end of the button that sticks out below, and as much above. */
export default definePrefab(() => cardRow(540));
