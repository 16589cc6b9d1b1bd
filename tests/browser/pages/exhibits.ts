import {
  Atlas,
  Button,
  Camera,
  type Component,
  color,
  EditBox,
  Graphics,
  Label,
  Layout,
  Mask,
  make,
  type Node,
  type NodeFields,
  node,
  ParticleSystem,
  ProgressBar,
  RENDER_GROUPS,
  RenderTexture,
  RichText,
  ScrollView,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
} from '@quorvane/stage';
import { glow, panel, quarters } from './pictures';

const BROWN = color('#5b3a29');

export function box(components: Component[], fields: NodeFields = {}): Node {
  return node({ width: 130, height: 130, ...fields, components });
}

export function picture(fields: Parameters<typeof make<Sprite>>[1] = {}, look: NodeFields = {}): Node {
  return box([make(Sprite, { spriteFrame: quarters, ...fields })], look);
}

export function richText(): Node {
  const atlas = new Atlas([['coin', quarters]]);
  // The value of `color` has no name, so there is nothing before its "=".
  const string =
    "Pay <color =#c0392b>5</color> <img src='coin' width=36 height=36/> or <outline color=#5b3a29 width=3>wait</outline>";
  return node({
    color: color('#e08a1e'),
    components: [make(RichText, { string, atlas, maxWidth: 190, align: 'center', fontSize: 34 })],
  });
}

export function button(): Node {
  return node({
    name: 'play',
    width: 190,
    height: 90,
    components: [
      make(Sprite, { spriteFrame: panel, type: 'sliced' }),
      make(Button, { transition: 'scale', zoomScale: 0.8 }),
    ],
    children: [
      node({ color: BROWN, components: [make(Label, { string: 'Play', bold: true, fontSize: 44 })] }),
    ],
  });
}

export function editBox(): Node {
  return node({
    width: 190,
    height: 70,
    color: BROWN,
    components: [make(EditBox, { placeholder: 'Name?' })],
  });
}

export function progressBar(): Node {
  const bar = make(Sprite, { spriteFrame: panel, type: 'sliced' });
  const inner = node({
    x: -90,
    anchorX: 0,
    width: 180,
    height: 44,
    color: color('#8ed16f'),
    components: [bar],
  });
  return node({
    width: 190,
    height: 50,
    components: [
      make(Sprite, { spriteFrame: panel, type: 'sliced' }),
      make(ProgressBar, { bar, progress: 0.7, totalLength: 180 }),
    ],
    children: [inner],
  });
}

export function layout(): Node {
  const children = [30, 50, 40].map((width) => picture({}, { width, height: 50 }));
  return node({
    width: 190,
    height: 60,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 12 })],
    children,
  });
}

export function scrollView(): Node {
  const rows = Array.from({ length: 6 }, (_, i) =>
    node({ color: BROWN, components: [make(Label, { string: `row ${i + 1}`, fontSize: 32 })] }),
  );
  const content = node({
    name: 'content',
    width: 180,
    components: [make(Layout, { type: 'column', resize: 'container' })],
    children: rows,
  });
  return node({
    width: 180,
    height: 130,
    components: [make(ScrollView, { content }), make(Mask)],
    children: [content],
  });
}

export function masked(mask: Mask): Node {
  return box([mask], { children: [picture({}, { width: 160, height: 160 })] });
}

/** A picture of which only a diagonal stroke and a dot are visible. */
export function drawnMask(): Node {
  const mask = make(Mask, { type: 'drawn' });
  const holder = masked(mask);
  for (let i = 0; i < 12; i++) mask.graphics.circle(i * 9 - 50, i * 9 - 50, 18).fill();
  mask.graphics.circle(40, -40, 22).fill();
  return holder;
}

export function graphics(): Node {
  const drawing = new Graphics();
  drawing.fillColor = color('#f2c14e');
  drawing.strokeColor = BROWN;
  drawing.lineWidth = 8;
  drawing.circle(0, 0, 50).fill();
  drawing.moveTo(-60, -50).lineTo(0, 60).lineTo(60, -50).stroke();
  return node({ components: [drawing] });
}

/** An arm with a hand attached to it. */
export function skeleton(): Node {
  const skeletonData = new SkeletonData(
    {
      bones: [
        { name: 'arm', x: -40, y: 10, angle: 30 },
        { name: 'hand', parent: 'arm', x: 60, angle: -60 },
      ],
      slots: [
        { name: 'arm', bone: 'arm', picture: 'arm' },
        { name: 'hand', bone: 'hand', picture: 'hand', color: '#ff8080' },
      ],
      skins: {
        default: {
          arm: { arm: { x: 30, width: 80, height: 30 } },
          hand: { hand: { x: 25, width: 50, height: 50 } },
        },
      },
      animations: {},
    },
    () => quarters,
  );
  return node({ components: [make(Skeleton, { skeletonData })] });
}

export function particles(): Node {
  return node({
    y: -50,
    components: [
      make(ParticleSystem, {
        spriteFrame: glow,
        emissionRate: 25,
        startSize: 60,
        endSize: 10,
        directionSpread: 25,
        startColor: color('#ff5a1e'),
        endColor: color('#c01808'),
      }),
    ],
  });
}

/** Shows a picture of the whole scene, taken on request. */
export function camera(): Node {
  const target = new RenderTexture(192, 108);
  return node({
    name: 'camera',
    width: 192,
    height: 108,
    components: [make(Camera, { target }), make(Sprite, { spriteFrame: new SpriteFrame(target) })],
  });
}

/** The groups stand in the reverse order in the tree, but the later group still lies on top. */
export function groups(): Node {
  const colors = ['#e2574c', '#f2c14e', '#4caf6e', '#3f7fd1'];
  const cards = RENDER_GROUPS.map((group, i) => {
    const drawing = new Graphics();
    drawing.fillColor = color(colors[i]);
    drawing.rect(-35, -35, 70, 70).fill();
    return node({ x: i * 30 - 45, y: i * 20 - 30, group, components: [drawing] });
  });
  return node({ children: cards.reverse() });
}
