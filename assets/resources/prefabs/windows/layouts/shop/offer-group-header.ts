import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { groupHeader } from '../../../../../kit/shop/groupHeader';

/** Other headers for groups with more to say. They are loaded together with the usual one. */
const OTHERS = ['extra-header', 'refreshable-header'];

export default definePrefab(() => {
  for (const name of OTHERS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return groupHeader();
});
