import { type Container, Graphics as Drawing } from 'pixi.js';
import type { Mask } from '../widgets';
import type { NodeView } from './NodeView';
import { PaintedShape } from './PaintedShape';

/** Masks a node's children. */
export class MaskView {
  /** A child of the view, so that it moves with the node. Null while the mask is disabled. */
  shape: Container | null = null;
  private readonly traced = new Drawing();
  private painted: PaintedShape | null = null;
  /** The type and box for which `traced` was drawn. */
  private looks = '';
  private isInverted = false;

  constructor(
    readonly mask: Mask,
    private readonly view: NodeView,
  ) {}

  /** Returns the shape, which must become a child of the view before `apply`. */
  update(): Container | null {
    const { mask } = this;
    if (!mask.enabled) this.shape = null;
    else if (mask.type === 'drawn') this.shape = this.paintShape();
    else this.shape = this.traceShape(mask.type);
    return this.shape;
  }

  apply(): void {
    const { view, shape, mask } = this;
    if (view.mask === shape && (!shape || this.isInverted === mask.inverted)) return;
    view.mask = null;
    this.isInverted = mask.inverted;
    if (shape) view.setMask({ mask: shape, inverse: mask.inverted, channel: 'alpha' });
  }

  destroy(): void {
    this.view.mask = null;
    this.traced.destroy();
    this.painted?.destroy();
  }

  private paintShape(): Container {
    this.painted ??= new PaintedShape(this.mask.graphics);
    this.painted.update();
    return this.painted.sprite;
  }

  private traceShape(type: 'rect' | 'ellipse'): Container {
    const { x, y, width, height } = this.mask.node.ownBox();
    const looks = `${type} ${x} ${y} ${width} ${height}`;
    if (looks === this.looks) return this.traced;
    this.looks = looks;
    this.traced.clear();
    if (type === 'rect') this.traced.rect(x, -y - height, width, height);
    else this.traced.ellipse(x + width / 2, -y - height / 2, width / 2, height / 2);
    this.traced.fill('white');
    return this.traced;
  }
}
