import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerGroup } from '../../../../../kit/shop/offerGroup';

/** Windows that are about one thing ask for these, which come with it. */
const OTHERS = ['plain-group', 'room-pack-group'];
/** Their frames begin higher than those of small cards, and the clock hangs between. */
const HEADER = 150;

/** Large cards under their common name. */
export default definePrefab(() => {
  for (const name of OTHERS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerGroup(HEADER);
});
