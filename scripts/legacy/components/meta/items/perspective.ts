import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { PositionRatio } from './itemPositionPlaceMetaComponent';

/** Sets the size and the tilt in the item's record to those of the place where it stands. */
export function applyPerspective(item: baseItemMetaComponent, ratio: PositionRatio | false): void {
  const { data } = item;
  if (!data || !ratio) return;
  if (typeof ratio.scale === 'number') data.scaleRatio = ratio.scale;
  if (!item.hasFeatures([itemFeatures.distortion])) return;
  if (typeof ratio.rotationX === 'number') data.rotationX = ratio.rotationX;
  if (typeof ratio.rotationY === 'number') data.rotationY = ratio.rotationY;
}
