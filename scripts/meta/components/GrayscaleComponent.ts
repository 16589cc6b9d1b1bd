import { Component, component, type Material, type Node, RenderComponent } from '@quorvane/stage';

/** Turns chosen nodes gray. */
@component('GrayscaleComponent', { menu: 'Ruzid/Common/Components/GrayscaleComponent' })
export class GrayscaleComponent extends Component {
  _grayscaleItems: Node[] = [];
  _customMaterial: Material | null = null;
  _grayscale = false;

  override onLoad(): void {
    if (this._grayscale) this.grayscale = true;
  }

  get grayscale(): boolean {
    return this._grayscale;
  }
  set grayscale(on: boolean) {
    this._grayscale = on;
    setGray(this._grayscaleItems, on ? (this._customMaterial ?? 'gray') : 'normal');
  }

  /** The added nodes change their colour only when `grayscale` is next set. */
  addNodes(nodes: readonly Node[]): void {
    this._grayscaleItems.push(...nodes);
  }
}

/** With the material 'normal', the nodes get their colours back. */
export function setGray(nodes: readonly Node[], material: Material): void {
  for (const node of nodes) node.getComponent(RenderComponent)?.setMaterial(0, material);
}
