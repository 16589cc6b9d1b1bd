import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { shopPurse } from '#assets/kit/shop/shopPurse';

export default definePrefab(() => {
  // The winter fair's shop shows that purse instead. Looking it up loads it together with this one.
  getAsset(Prefab, 'resources/prefabs/windows/layouts/shop/new-year-purse');
  return shopPurse({ energy: 'energy', crystals: 'crystal' });
});
