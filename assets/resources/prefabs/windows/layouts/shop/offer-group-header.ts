import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { groupHeader } from '#assets/kit/shop/groupHeader';

/** Headers that some groups have instead of this one. Looking them up loads them together with it. */
const RELATED_PREFABS = ['extra-header', 'refreshable-header'];

export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return groupHeader();
});
