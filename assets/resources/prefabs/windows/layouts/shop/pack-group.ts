import { definePrefab, getAsset, Prefab } from '@quorvane/stage';
import { offerGroup } from '#assets/kit/shop/offerGroup';

/** Groups that `shopLooks` shows instead of this one. Looking them up loads them together with it. */
const RELATED_PREFABS = ['plain-group', 'room-pack-group'];
/** Higher than above small cards, to leave space for the clock between the ribbon and the cards. */
const HEADER = 150;

/** A group of large cards, with its name above them. */
export default definePrefab(() => {
  for (const name of RELATED_PREFABS) getAsset(Prefab, `resources/prefabs/windows/layouts/shop/${name}`);
  return offerGroup(HEADER);
});
