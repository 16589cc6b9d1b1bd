import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { AssetViewLayoutComponent } from '#scripts/meta/windows/common/AssetViewLayoutComponent';

/** The picture of a card or a page, loaded when it is first needed. */
export default definePrefab(() => {
  const _sprite = make(Sprite, { sizeMode: 'raw' });
  return node({ name: 'picture', components: [_sprite, make(AssetViewLayoutComponent, { _sprite })] });
});
