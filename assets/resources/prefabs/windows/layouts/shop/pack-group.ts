import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerGroup } from '../../../../../kit/shop/offerGroup';

/** Other groups, for windows about a single thing. They are loaded together with this one. */
const RELATED_PREFABS = ['plain-group', 'room-pack-group'];
/** The cards' frames begin higher than those of small cards, and the clock hangs in between. */
const HEADER = 150;

/** Large cards under their common name. */
export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerGroup(HEADER);
});
