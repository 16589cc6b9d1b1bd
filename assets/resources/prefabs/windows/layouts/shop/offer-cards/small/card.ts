import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerCard } from '../../../../../../../kit/shop/offerCard';
import { SMALL_CARD } from '../../../../../../../kit/shop/smallCard';

/** What some groups use instead of this card, or next to it. They are loaded together with this one. */
const RELATED_PREFABS = ['offer-cards/small/extra-card', 'offer-cards/small/best-card', 'info-button'];

export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerCard(SMALL_CARD);
});
