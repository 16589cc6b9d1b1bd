import { Change, Component, markChanged } from '../nodes';

export type Material = 'normal' | 'gray';

/** The base of all components that draw their node's own picture. */
export abstract class RenderComponent extends Component {
  /** The value of `material`. A `#material` would not be copied with the node. */
  $material: Material = 'normal';

  get material(): Material {
    return this.$material;
  }
  set material(value: Material) {
    if (value === this.$material) return;
    this.$material = value;
    this.redraw();
  }

  /** There is only one slot; the parameter is for callers that name it. */
  setMaterial(slot: number, material: Material): void {
    if (slot === 0) this.material = material;
  }

  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(value: boolean) {
    if (value === this.enabled) return;
    super.enabled = value;
    this.fieldChanged('enabled');
  }

  /** Called with the name of a field that has changed: `enabled`, or one that a subclass watches. */
  fieldChanged(_field: string): void {
    this.redraw();
  }

  protected redraw(): void {
    if (this.node) markChanged(this.node, Change.CONTENT);
  }
}
