import {
  color,
  Graphics,
  Label,
  LabelOutline,
  make,
  type Node,
  node,
  Scene,
  Sprite,
  SpriteFrame,
  Texture,
  Widget,
} from '@quorvane/stage';

const SKY = ['#40305f', '#b04c6c', '#f28a5c', '#ffd07a'];

/** An evening over the moor, with a light in the window. */
export function titleScene(): Scene {
  const scene = new Scene('Title');
  const sky = node({
    name: 'sky',
    components: [
      make(Sprite, { spriteFrame: dusk() }),
      make(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    ],
  });
  const title = node({
    name: 'title',
    y: 250,
    color: color('#fff3d6'),
    components: [
      make(Label, { string: 'Hearthmoor', fontSize: 200, bold: true }),
      make(LabelOutline, { color: color('#6b2f3f'), width: 12 }),
    ],
  });
  for (const part of [sky, landscape(), title]) scene.canvas.addChild(part);
  return scene;
}

function landscape(): Node {
  const drawing = new Graphics();
  const land = node({ name: 'landscape', components: [drawing] });
  const paint = (hex: string, trace: () => void): void => {
    drawing.fillColor = color(hex);
    trace();
    drawing.fill();
  };
  paint('#ffe3a0', () => drawing.circle(-330, -150, 150));
  paint('#9c4a63', () => drawing.ellipse(-700, -640, 1100, 420));
  paint('#7b3857', () => drawing.ellipse(800, -660, 1200, 470));
  paint('#4d2440', () => drawing.ellipse(0, -860, 2200, 520).rect(-2200, -3860, 4400, 3000));
  paint('#331833', () => drawing.rect(420, -360, 260, 170).rect(590, -190, 44, 130));
  paint('#331833', () => drawing.moveTo(380, -200).lineTo(720, -200).lineTo(550, -70).close());
  paint('#ffd98a', () => drawing.roundRect(465, -300, 60, 64, 8).roundRect(575, -300, 60, 64, 8));
  return land;
}

function dusk(): SpriteFrame {
  const canvas = document.createElement('canvas');
  canvas.width = 4;
  canvas.height = 512;
  const context = canvas.getContext('2d')!;
  const gradient = context.createLinearGradient(0, 0, 0, canvas.height);
  for (const [i, shade] of SKY.entries()) gradient.addColorStop(0.1 + i * 0.2, shade);
  context.fillStyle = gradient;
  context.fillRect(0, 0, canvas.width, canvas.height);
  return new SpriteFrame(Texture.fromImage(canvas));
}
