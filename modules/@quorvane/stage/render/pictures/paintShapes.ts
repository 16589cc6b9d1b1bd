import type { Graphics as Drawing } from 'pixi.js';
import { colorToHex } from '../../geometry';
import type { Graphics, Shape } from '../../widgets';

/** Draws each shape by itself: where they overlap, the later one is on top. */
export function paint(onto: Drawing, drawing: Graphics['drawings'][number]): void {
  for (const shape of drawing.shapes) {
    trace(onto, shape);
    const color = colorToHex(drawing.color);
    if (drawing.kind === 'fill') onto.fill({ color });
    else onto.stroke({ color, width: drawing.width, cap: 'butt', join: 'miter' });
  }
}

/** PixiJS has y pointing down. */
function trace(onto: Drawing, shape: Shape): void {
  switch (shape.kind) {
    case 'ellipse':
      onto.ellipse(shape.x, -shape.y, shape.radiusX, shape.radiusY);
      break;
    case 'rect': {
      const { x, y, width, height, radius } = shape;
      if (radius > 0) onto.roundRect(x, -y - height, width, height, radius);
      else onto.rect(x, -y - height, width, height);
      break;
    }
    case 'line':
      shape.points.forEach(({ x, y }, i) => {
        if (i === 0) onto.moveTo(x, -y);
        else onto.lineTo(x, -y);
      });
      if (shape.closed) onto.closePath();
  }
}
