import { Button, definePrefab, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { picture, sheet } from '../../../kit/pictures';
import { filling } from '../../../kit/place';

const WIDTH = 396;
const HEIGHT = 268;

/** What is seen only while everything that the customer wants is there, and what only until then. */
function twoStates(name: string, idle: Node, ready: Node): Node {
  ready.active = false;
  idle.name = 'idle';
  ready.name = 'ready';
  return node({ name, width: idle.width, height: idle.height, children: [idle, ready] });
}

/** A customer, what they want and what they pay. The whole card hands the order in. */
export default definePrefab(() => {
  const card = twoStates(
    'card',
    node({ width: WIDTH, height: HEIGHT, components: [sheet('orders/card')] }),
    node({ width: WIDTH, height: HEIGHT, components: [sheet('orders/card-ready')] }),
  );
  const frame = twoStates(
    'frame',
    node({ components: [picture('orders/portrait-frame')] }),
    node({ components: [picture('orders/portrait-frame-ready')] }),
  );
  const portrait = node({
    name: 'portrait',
    x: -112,
    y: 34,
    scale: 0.94,
    children: [node({ name: 'face', width: 144, height: 144, components: [new Sprite()] }), frame],
  });
  const parts = node({
    name: 'parts',
    x: 76,
    y: 44,
    width: 216,
    height: 104,
    components: [make(Layout, { type: 'row', spacingX: 6, resize: 'container' })],
  });
  const pay = node({
    name: 'pay',
    x: 76,
    y: -58,
    width: 196,
    height: 84,
    active: false,
    components: [sheet('buttons/green-small')],
    children: [node({ name: 'sign', y: 6, scale: 0.66, components: [picture('icons/check')] })],
  });
  const reward = node({
    name: 'reward',
    x: -104,
    y: -76,
    width: 168,
    height: 72,
    components: [sheet('orders/reward')],
  });
  const content = node({ name: 'content', children: [card, portrait, parts, reward, pay] });
  return node({
    name: 'order',
    width: WIDTH,
    height: HEIGHT,
    components: [make(Button, { transition: 'scale', target: content, zoomScale: 0.97 })],
    children: [content],
  });
});
