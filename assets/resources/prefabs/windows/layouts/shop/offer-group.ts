import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerGroup } from '#assets/kit/shop/offerGroup';

/** Groups that `shopLooks` shows instead of this one. Looking them up loads them together with it. */
const RELATED_PREFABS = ['plain-group', 'room-pack-group'];

export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerGroup();
});
