import {
  Button,
  definePrefab,
  Layout,
  make,
  type Node,
  type NodeFields,
  node,
  Sprite,
} from '@quorvane/stage';
import { picture, sheet } from '../../../kit/pictures';

const WIDTH = 396;
const HEIGHT = 264;
/** The middle of what stands beside the portrait. */
const RIGHT = 72;

/** Two looks of one thing: until everything that the customer wants is there, and from then on. */
function twoLooks(idle: Sprite, ready: Sprite, { name, ...place }: NodeFields): Node {
  const look = (kind: string, sprite: Sprite): Node =>
    node({ name: kind, width: place.width, height: place.height, components: [sprite] });
  const second = look('ready', ready);
  second.active = false;
  return node({ name, ...place, children: [look('idle', idle), second] });
}

/** A customer, what they want and what they pay. The whole card is the button that hands the order in. */
export default definePrefab(() => {
  const content = node({
    name: 'content',
    children: [
      twoLooks(sheet('orders/card'), sheet('orders/card-ready'), {
        name: 'card',
        width: WIDTH,
        height: HEIGHT,
      }),
      node({
        name: 'portrait',
        x: -116,
        y: 8,
        children: [
          node({ name: 'face', width: 144, height: 144, components: [new Sprite()] }),
          twoLooks(picture('orders/portrait-frame'), picture('orders/portrait-frame-ready'), {
            name: 'frame',
          }),
        ],
      }),
      node({
        name: 'parts',
        x: RIGHT,
        y: 44,
        height: 96,
        components: [make(Layout, { type: 'row', spacingX: 6, resize: 'container' })],
      }),
      twoLooks(sheet('orders/reward'), sheet('buttons/green-small'), {
        name: 'pay',
        x: RIGHT,
        y: -62,
        width: 208,
        height: 80,
      }),
      node({
        name: 'rewards',
        x: RIGHT - 5,
        y: -57,
        height: 60,
        components: [make(Layout, { type: 'row', spacingX: 6, resize: 'container' })],
      }),
    ],
  });
  return node({
    name: 'order',
    width: WIDTH,
    height: HEIGHT,
    components: [make(Button, { transition: 'scale', target: content, zoomScale: 0.97 })],
    children: [content],
  });
});
