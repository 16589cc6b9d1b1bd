import { BLACK, type Color, type Vec2, WHITE } from '../geometry';
import { component } from '../nodes';
import { RenderComponent } from './RenderComponent';
import { type Shape, shapeContains } from './shapes';

/** `shapes` are painted one after the other, in the node's space around its anchor, y up. */
export type Drawing =
  | { readonly kind: 'fill'; readonly shapes: readonly Shape[]; readonly color: Color }
  | {
      readonly kind: 'stroke';
      readonly shapes: readonly Shape[];
      readonly color: Color;
      readonly width: number;
    };

/** Draws lines with butt ends and mitred joins, and filled shapes. */
@component('Graphics')
export class Graphics extends RenderComponent {
  lineWidth = 1;
  fillColor: Readonly<Color> = WHITE;
  strokeColor: Readonly<Color> = BLACK;
  /** Only grows until `clear`, so what has been painted once need not be painted again. */
  readonly drawings: Drawing[] = [];
  /** Increases when `clear` removes drawings: painting then starts from nothing. */
  generation = 0;
  /** The shapes for the next `fill` or `stroke`. */
  private path: Shape[] = [];
  /** The line that `lineTo` continues. */
  private line: { kind: 'line'; points: Vec2[]; closed: boolean } | null = null;

  moveTo(x: number, y: number): this {
    this.line = { kind: 'line', points: [{ x, y }], closed: false };
    this.path.push(this.line);
    return this;
  }

  lineTo(x: number, y: number): this {
    if (!this.line) return this.moveTo(x, y);
    this.line.points.push({ x, y });
    return this;
  }

  /** Leads the line back to where it began. */
  close(): this {
    if (this.line) this.line.closed = true;
    this.line = null;
    return this;
  }

  circle(x: number, y: number, radius: number): this {
    return this.add({ kind: 'ellipse', x, y, radiusX: radius, radiusY: radius });
  }

  ellipse(x: number, y: number, radiusX: number, radiusY: number): this {
    return this.add({ kind: 'ellipse', x, y, radiusX, radiusY });
  }

  /** `x` and `y` are the lower left corner. */
  rect(x: number, y: number, width: number, height: number): this {
    return this.add({ kind: 'rect', x, y, width, height, radius: 0 });
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    return this.add({ kind: 'rect', x, y, width, height, radius });
  }

  fill(): void {
    const shapes = this.takePath();
    if (shapes.length === 0) return;
    this.drawings.push({ kind: 'fill', shapes, color: this.fillColor });
    this.redraw();
  }

  stroke(): void {
    const shapes = this.takePath();
    if (shapes.length === 0) return;
    this.drawings.push({ kind: 'stroke', shapes, color: this.strokeColor, width: this.lineWidth });
    this.redraw();
  }

  clear(): void {
    this.takePath();
    if (this.drawings.length === 0) return;
    this.drawings.length = 0;
    this.generation++;
    this.redraw();
  }

  /** Returns whether a filled shape covers the point, which is relative to the node's anchor. */
  covers(point: Vec2): boolean {
    return this.drawings.some(
      (drawing) => drawing.kind === 'fill' && drawing.shapes.some((shape) => shapeContains(shape, point)),
    );
  }

  private add(shape: Shape): this {
    this.line = null;
    this.path.push(shape);
    return this;
  }

  private takePath(): Shape[] {
    const shapes = this.path;
    this.path = [];
    this.line = null;
    return shapes;
  }
}
