import {
  Button,
  definePrefab,
  getAsset,
  Layout,
  make,
  type Node,
  type NodeFields,
  node,
  Prefab,
  Sprite,
} from '@quorvane/stage';
import { MostWidthComponent } from '#assets/kit/MostWidthComponent';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { guestCostumes } from '#assets/kit/panels/eventGuests';
import { payments } from '#assets/kit/panels/payments';
import { picture, sheet } from '#assets/kit/pictures';
import { cursorPointer } from '#scripts/legacy/components/view/cursorPointer';
import {
  EventDecorations,
  KeyPrefab,
  TaskViewComponent,
} from '#scripts/merge-game/panels/orders/TaskViewComponent';

const WIDTH = 396;
const HEIGHT = 264;
const PORTRAIT = { x: -118, y: 8 };
/** The middle of the space beside the portrait, and its width. */
const BESIDE = { x: 74, width: 208 };
/** The width of each round end of the plate behind the payment. */
const PILL_END = 18;

/** Two looks of one thing: until everything that the customer wants is there, and after that. */
function twoLooks(idle: Sprite, ready: Sprite, place: NodeFields): [idle: Node, ready: Node] {
  return [
    node({ name: 'idle', ...place, components: [idle] }),
    node({ name: 'ready', ...place, active: false, components: [ready] }),
  ];
}

/** The row shrinks when its things need too much width. */
function row(name: string, y: number, height: number, width = BESIDE.width): Node {
  const layout = make(Layout, { type: 'row', spacingX: 6, resize: 'container' });
  const maxWidth = make(MostWidthComponent, { width });
  return node({ name, x: BESIDE.x, y, height, components: [layout, maxWidth] });
}

/** A customer, what they want and what they pay. The whole card is a button that delivers the order. */
export default definePrefab(() => {
  const face = make(Sprite);
  const looks = {
    card: twoLooks(sheet('orders/card'), sheet('orders/card-ready'), { width: WIDTH, height: HEIGHT }),
    frame: twoLooks(picture('orders/portrait-frame'), picture('orders/portrait-frame-ready'), PORTRAIT),
    pay: twoLooks(sheet('orders/reward'), sheet('buttons/green-small'), { ...BESIDE, y: -62, height: 80 }),
  };
  const [parts, rewards] = [row('parts', 44, 96), row('rewards', -57, 60, BESIDE.width - 2 * PILL_END)];
  const garland = node({ name: 'garland', y: 102, active: false, components: [picture('orders/garland')] });
  const content = node({
    name: 'content',
    children: [
      ...looks.card,
      garland,
      node({ name: 'face', ...PORTRAIT, width: 144, height: 144, components: [face] }),
      ...looks.frame,
      parts,
      ...looks.pay,
      rewards,
    ],
  });
  // Each of the card's motions has a node of its own.
  const pulsing = node({ name: 'pulsing', children: [content] });
  const wrap = node({ name: 'wrap', children: [pulsing] });
  const button = make(Button, { transition: 'scale', target: content, zoomScale: 0.97 });
  const view = make(TaskViewComponent, {
    _partPrefab: getAsset(Prefab, 'resources/merge/orders/part'),
    _rewardPrefabs: payments.map((payment) => new KeyPrefab({ ...payment, container: rewards })),
    // The orders of these events have a garland while the event runs.
    _eventDecorations: Object.keys(guestCostumes).map(
      (event) => new EventDecorations({ event, eventNodes: [garland] }),
    ),
    _partHolder: parts,
    _button: button,
    _characterSprite: face,
    _taskNode: pulsing,
    _wrapNode: wrap,
    _normalStatusNodes: Object.values(looks).map(([idle]) => idle),
    _activeStatusNodes: Object.values(looks).map(([, ready]) => ready),
  });
  const size = { width: WIDTH, height: HEIGHT };
  const root = node({
    name: 'order',
    ...size,
    components: [button, make(cursorPointer), view],
    children: [wrap],
  });
  callOnTap(root, view, 'handleButtonClick');
  return root;
});
