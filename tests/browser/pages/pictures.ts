import { SpriteFrame, Texture } from '@quorvane/stage';

type Insets = SpriteFrame['insets'];

export function draw(
  width: number,
  height: number,
  paint: (context: CanvasRenderingContext2D) => void,
  insets?: Insets,
): SpriteFrame {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  paint(canvas.getContext('2d')!);
  return new SpriteFrame(Texture.fromImage(canvas), { insets });
}

/** Four corners in four colours, so that a flip or a turn shows. */
export const quarters = draw(100, 100, (context) => {
  const corners = ['#e2574c', '#4caf6e', '#3f7fd1', '#f2c14e'];
  corners.forEach((color, i) => {
    context.fillStyle = color;
    context.fillRect((i % 2) * 50, i > 1 ? 50 : 0, 50, 50);
  });
});

/** Similar corners, but stored as in a sheet: without the clear margins above and below. */
export const packed = new SpriteFrame(
  draw(200, 200, (context) => {
    context.translate(90, 40);
    context.fillStyle = '#e2574c';
    context.fillRect(0, 0, 50, 30);
    context.fillStyle = '#4caf6e';
    context.fillRect(50, 0, 50, 30);
    context.fillStyle = '#3f7fd1';
    context.fillRect(0, 30, 50, 30);
    context.fillStyle = '#f2c14e';
    context.fillRect(50, 30, 50, 30);
  }).texture,
  {
    rect: { x: 90, y: 40, width: 100, height: 60 },
    offset: { x: 0, y: 20 },
    originalSize: { width: 100, height: 100 },
  },
);

export const panel = draw(
  60,
  60,
  (context) => {
    context.fillStyle = '#6b4226';
    context.roundRect(0, 0, 60, 60, 20);
    context.fill();
    context.beginPath();
    context.fillStyle = '#f7e3bf';
    context.roundRect(6, 6, 48, 48, 14);
    context.fill();
  },
  { left: 22, top: 22, right: 22, bottom: 22 },
);

export const brick = draw(50, 50, (context) => {
  context.fillStyle = '#b5654a';
  context.fillRect(2, 2, 46, 21);
  context.fillRect(0, 27, 23, 21);
  context.fillRect(27, 27, 23, 21);
});

export const glow = draw(100, 100, (context) => {
  const light = context.createRadialGradient(50, 50, 0, 50, 50, 50);
  light.addColorStop(0, 'rgba(255, 220, 120, 1)');
  light.addColorStop(1, 'rgba(255, 160, 60, 0)');
  context.fillStyle = light;
  context.fillRect(0, 0, 100, 100);
});
