import {
  color,
  Label,
  LabelOutline,
  Mask,
  make,
  type Node,
  node,
  Scene,
  Sprite,
  WebView,
  Widget,
} from '@quorvane/stage';
import {
  box,
  button,
  camera,
  drawnMask,
  editBox,
  graphics,
  groups,
  layout,
  masked,
  particles,
  picture,
  progressBar,
  richText,
  scrollView,
  skeleton,
} from './exhibits';
import { brick, draw, glow, packed, panel } from './pictures';

const COLUMNS = 8;
const CELL = { width: 235, height: 210 };
const BROWN = color('#5b3a29');

/** One of everything that can be drawn, each with its name below. */
export function gallery(): Scene {
  const scene = new Scene('Gallery');
  const { canvas } = scene;
  canvas.addChild(wall());
  Object.entries(exhibits()).forEach(([name, exhibit], i) => {
    const x = ((i % COLUMNS) - (COLUMNS - 1) / 2) * CELL.width;
    const y = 435 - Math.floor(i / COLUMNS) * CELL.height;
    const caption = node({ y: -95, color: BROWN, components: [make(Label, { string: name, fontSize: 24 })] });
    canvas.addChild(node({ name, x, y, children: [exhibit, caption] }));
  });
  return scene;
}

function wall(): Node {
  const white = draw(4, 4, (context) => {
    context.fillStyle = 'white';
    context.fillRect(0, 0, 4, 4);
  });
  return node({
    name: 'wall',
    color: color('#fbeedb'),
    components: [
      make(Sprite, { spriteFrame: white }),
      make(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    ],
  });
}

function text(fields: Parameters<typeof make<Label>>[1], hex = '#5b3a29'): Node {
  return box([make(Label, fields)], { color: color(hex) });
}

function exhibits(): Record<string, Node> {
  return {
    simple: picture(),
    turned: picture({}, { angle: 20, scaleX: 0.8 }),
    leaning: picture({}, { rotationX: 20 }),
    tinted: picture({}, { color: color('#ff9090') }),
    gray: picture({ material: 'gray' }),
    sliced: picture({ spriteFrame: panel, type: 'sliced' }, { width: 200 }),
    tiled: picture({ spriteFrame: brick, type: 'tiled' }, { width: 180 }),
    additive: node({ children: [picture(), picture({ spriteFrame: glow, blend: 'additive' })] }),
    packed: picture({ spriteFrame: packed }),
    'packed, filled': picture({ spriteFrame: packed, type: 'filled', fillRange: 0.7 }),
    'filled to 60 %': picture({ type: 'filled', fillRange: 0.6 }),
    'round to 60 %': picture({ type: 'filled', fillType: 'radial', fillStart: 0.25, fillRange: -0.6 }),
    faded: node({ opacity: 90, children: [picture(), picture({}, { x: 40, y: 40, scale: 0.5 })] }),
    label: text({ string: 'two\nlines', bold: true, fontSize: 50 }, '#c0392b'),
    outlined: box(
      [make(Label, { string: 'Merge!', bold: true }), make(LabelOutline, { width: 5, color: BROWN })],
      { color: color('#ffd54a') },
    ),
    underlined: text({ string: 'terms', underline: true }, '#3467b0'),
    'shrunk to fit': text({ string: 'a long text in a small box', overflow: 'shrink' }),
    clamped: text({ string: 'what is too long is cut off here', overflow: 'clamp', align: 'left' }),
    'rich text': richText(),
    button: button(),
    'edit box': editBox(),
    progress: progressBar(),
    layout: layout(),
    'scroll view': scrollView(),
    ellipse: masked(make(Mask, { type: 'ellipse' })),
    inverted: masked(make(Mask, { type: 'ellipse', inverted: true })),
    drawn: drawnMask(),
    graphics: graphics(),
    skeleton: skeleton(),
    particles: particles(),
    'web view': box([make(WebView, { url: '/icon.svg' })]),
    groups: groups(),
    camera: camera(),
  };
}
