import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { groupHeader } from '../../../../../kit/shop/groupHeader';

/** Groups that have more to say ask for these, which come with the usual one. */
const OTHERS = ['extra-header', 'refreshable-header'];

export default definePrefab(() => {
  for (const name of OTHERS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return groupHeader();
});
