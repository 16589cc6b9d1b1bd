import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { AssetViewLayoutComponent } from '#scripts/meta/windows/common/AssetViewLayoutComponent';

/** Of a card or a page; it comes when it is first wanted. */
export default definePrefab(() => {
  const _sprite = make(Sprite, { sizeMode: 'raw' });
  return node({ name: 'picture', components: [_sprite, make(AssetViewLayoutComponent, { _sprite })] });
});
