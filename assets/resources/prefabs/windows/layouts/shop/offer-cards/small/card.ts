import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerCard } from '#assets/kit/shop/offerCard';
import { SMALL_CARD } from '#assets/kit/shop/smallCard';

/** Other cards for some groups, and a button for some cards. Looking them up loads them with this one. */
const RELATED_PREFABS = ['offer-cards/small/extra-card', 'offer-cards/small/best-card', 'info-button'];

export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerCard(SMALL_CARD);
});
