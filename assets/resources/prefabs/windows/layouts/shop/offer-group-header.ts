import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { groupHeader } from '../../../../../kit/shop/groupHeader';

/** Other headers for groups with more to say. They are loaded together with the usual one. */
const RELATED_PREFABS = ['extra-header', 'refreshable-header'];

export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return groupHeader();
});
