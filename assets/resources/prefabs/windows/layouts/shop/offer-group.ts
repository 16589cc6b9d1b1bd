import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerGroup } from '../../../../../kit/shop/offerGroup';

/** Other groups, for windows about a single thing. They are loaded together with this one. */
const RELATED_PREFABS = ['plain-group', 'room-pack-group'];

export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerGroup();
});
