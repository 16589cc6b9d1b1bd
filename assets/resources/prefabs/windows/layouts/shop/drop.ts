import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { MergeItemDropsTileLayoutComponent } from '#scripts/meta/windows/shop/components/MergeItemDropsTileLayoutComponent';

const SIZE = 150;

/** One of the things that may come out of an item or a pack. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  return node({
    name: 'drop',
    width: SIZE,
    height: SIZE,
    components: [make(MergeItemDropsTileLayoutComponent, { _sprite: sprite })],
    children: [
      node({ name: 'place', width: SIZE, height: SIZE, components: [picture('orders/part')] }),
      node({ name: 'picture', width: SIZE - 20, height: SIZE - 20, components: [sprite] }),
    ],
  });
});
