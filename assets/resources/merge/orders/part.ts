import { Button, definePrefab, make, type Node, node, Sprite } from '@quorvane/stage';
import { faceOf } from '#assets/kit/hud/roundButton';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { TaskPartViewComponent } from '#scripts/merge-game/panels/orders/TaskPartViewComponent';

const SIZE = { width: 96, height: 96 };

const mark = (name: string, x: number, y: number): Node =>
  node({ name, x, y, scale: 0.72, components: [picture(`marks/${name}`)] });

/** One thing that a customer wants. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  // The shop has the item on sale, or one that it can be made from. A ruby here would look like a reward.
  const sale = node({
    name: 'sale',
    x: -32,
    y: 30,
    scale: 0.36,
    active: false,
    children: [faceOf('purple', 'cart')],
  });
  const there = node({ name: 'there', ...SIZE, components: [picture('orders/part-present')] });
  const status = node({ name: 'status', children: [there, mark('ready', 34, -32)] });
  const button = make(Button, { transition: 'scale' });
  const view = make(TaskPartViewComponent, {
    _sprite: sprite,
    _sale: sale,
    _nodeStatus: status,
    _button: button,
  });
  const root = node({
    name: 'part',
    ...SIZE,
    components: [picture('orders/part'), button, view],
    children: [status, node({ name: 'sprite', width: 88, height: 88, components: [sprite] }), sale],
  });
  callOnTap(root, view, 'onClick');
  return root;
});
