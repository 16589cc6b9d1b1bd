import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { shopPurse } from '../../../../../kit/shop/shopPurse';

export default definePrefab(() => {
  // The shop of the winter fair uses that purse instead of this one.
  getAsset(Prefab, 'resources/prefabs/windows/layouts/shop/new-year-purse');
  return shopPurse({ energy: 'energy', crystals: 'crystal' });
});
