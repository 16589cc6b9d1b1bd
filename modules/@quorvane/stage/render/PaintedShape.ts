import { ImageSource, Sprite, Texture } from 'pixi.js';
import { view } from '../view';
import type { Graphics, Shape } from '../widgets';

/**
 * Design units around the node's box that are painted, too. Otherwise, an inverted mask would leave a thin line
 * along the edges of what it masks whenever they lie between two pixels.
 */
const MARGIN = 2;

/**
 * The shape of a `drawn` mask. Until it is cleared it only grows, like a scratched surface, so each stroke is
 * painted once.
 */
export class PaintedShape {
  readonly sprite = new Sprite();
  private readonly canvas = document.createElement('canvas');
  private readonly context = this.canvas.getContext('2d')!;
  private looks = '';
  /** The number of drawings already painted. */
  private painted = 0;

  constructor(private readonly graphics: Graphics) {}

  update(): void {
    const { graphics, context } = this;
    const box = graphics.node.ownBox();
    const [x, y] = [box.x - MARGIN, box.y - MARGIN];
    const [width, height] = [box.width + 2 * MARGIN, box.height + 2 * MARGIN];
    // More detail than in the design isn't worth the time it takes to upload the picture.
    const scale = Math.min(1, view.scaleX);
    const looks = [x, y, width, height, scale, graphics.generation].join(' ');
    const isFresh = looks !== this.looks;
    if (isFresh) {
      this.looks = looks;
      this.begin(width * scale, height * scale);
      context.setTransform(scale, 0, 0, -scale, -x * scale, (y + height) * scale);
      this.sprite.position.set(x, -y - height);
      this.sprite.scale.set(1 / scale);
    }
    const { drawings } = graphics;
    if (this.painted === drawings.length && !isFresh) return;
    for (; this.painted < drawings.length; this.painted++) paint(context, drawings[this.painted]);
    this.sprite.texture.source.update();
  }

  destroy(): void {
    this.sprite.destroy({ texture: true, textureSource: true });
  }

  /** Starts with an empty surface. */
  private begin(width: number, height: number): void {
    const { canvas, sprite } = this;
    const old = sprite.texture;
    // Setting the size clears it, too.
    canvas.width = Math.max(1, Math.ceil(width));
    canvas.height = Math.max(1, Math.ceil(height));
    const alphaMode = 'premultiply-alpha-on-upload';
    sprite.texture = new Texture({ source: new ImageSource({ resource: canvas, alphaMode }) });
    if (old !== Texture.EMPTY) old.destroy(true);
    this.painted = 0;
  }
}

/** Ignores the colours, because a mask only uses the opacity. */
function paint(context: CanvasRenderingContext2D, drawing: Graphics['drawings'][number]): void {
  context.beginPath();
  for (const shape of drawing.shapes) trace(context, shape);
  if (drawing.kind === 'fill') {
    context.fill();
    return;
  }
  context.lineWidth = drawing.width;
  context.stroke();
}

function trace(context: CanvasRenderingContext2D, shape: Shape): void {
  if (shape.kind === 'rect') {
    context.roundRect(shape.x, shape.y, shape.width, shape.height, shape.radius);
    return;
  }
  if (shape.kind === 'ellipse') {
    const { x, y, radiusX, radiusY } = shape;
    context.moveTo(x + radiusX, y);
    context.ellipse(x, y, radiusX, radiusY, 0, 0, Math.PI * 2);
    return;
  }
  shape.points.forEach(({ x, y }, i) => {
    if (i === 0) context.moveTo(x, y);
    else context.lineTo(x, y);
  });
  if (shape.closed) context.closePath();
}
