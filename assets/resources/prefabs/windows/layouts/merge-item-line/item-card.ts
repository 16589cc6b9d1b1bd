import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { MergeItemCardComponent } from '#scripts/meta/windows/merge-item-line/MergeItemCardComponent';

const SIZE = 118;

/** An item that gives those of the shown line, or that they give. A tap opens its own line. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  const card = make(MergeItemCardComponent, { _sprite: sprite });
  const root = node({
    name: 'item',
    width: SIZE,
    height: SIZE,
    components: [make(Button, { transition: 'scale' }), card],
    children: [
      node({ name: 'place', width: SIZE, height: SIZE, components: [picture('orders/part')] }),
      node({ name: 'picture', width: SIZE - 18, height: SIZE - 18, components: [sprite] }),
    ],
  });
  callOnTap(root, card, 'showMergeItemLineWindow');
  return root;
});
