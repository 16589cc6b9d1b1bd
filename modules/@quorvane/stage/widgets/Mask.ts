import type { Vec2 } from '../geometry';
import { setHitFilter } from '../input';
import { Change, Component, component, markChanged, type Node } from '../nodes';
import type { Mutable } from '../nodes/mutable';
import { watched } from './fields';
import { Graphics } from './Graphics';
import { inEllipse } from './shapes';

export type MaskType = 'rect' | 'ellipse' | 'drawn';

/**
 * Shows its node's children only within a shape: the node's box, the ellipse in it, or what is painted on
 * `graphics`. Hidden parts get no touches; for that, only filled shapes on `graphics` count.
 */
@component('Mask')
export class Mask extends Component {
  @watched type: MaskType = 'rect';
  /** Shows what lies outside the shape instead. */
  @watched inverted = false;
  #graphics: Graphics | null = null;

  /** The shape of a drawn mask is painted here. It isn't visible itself. */
  get graphics(): Graphics {
    this.#graphics ??= new Graphics();
    // It knows its node without being one of its components, or it would be drawn as the node's picture.
    (this.#graphics as Mutable<Graphics>).node = this.node;
    return this.#graphics;
  }

  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(value: boolean) {
    if (value === this.enabled) return;
    super.enabled = value;
    this.fieldChanged();
  }

  override $joined(): void {
    this.fieldChanged();
  }

  override onEnable(): void {
    // Copying a mask sets its fields without calling `fieldChanged`.
    this.fieldChanged();
  }
  override onDestroy(): void {
    this.node.clipsChildren = false;
  }

  fieldChanged(): void {
    if (!this.node) return;
    this.node.clipsChildren = this.enabled && !this.inverted;
    markChanged(this.node, Change.CONTENT);
  }

  shows(worldPoint: Vec2): boolean {
    return !this.enabled || this.covers(this.node.toLocal(worldPoint)) !== this.inverted;
  }

  private covers(point: Vec2): boolean {
    if (this.type === 'drawn') return this.graphics.covers(point);
    const box = this.node.ownBox();
    const x = point.x - box.x - box.width / 2;
    const y = point.y - box.y - box.height / 2;
    if (this.type === 'ellipse') return inEllipse(x, y, box.width / 2, box.height / 2);
    return Math.abs(x) <= box.width / 2 && Math.abs(y) <= box.height / 2;
  }
}

setHitFilter((node, worldPoint) => {
  for (let at: Node | null = node.parent; at; at = at.parent) {
    const mask = at.getComponent(Mask);
    if (mask && !mask.shows(worldPoint)) return false;
  }
  return true;
});
