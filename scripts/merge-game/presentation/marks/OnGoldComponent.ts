import { Component, component, type Node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';

/** Sits on a mark, and puts a golden background under the item while the mark is shown. */
@component('OnGoldComponent')
export class OnGoldComponent extends Component {
  gold: Node | null = null;

  override onEnable(): void {
    if (!this.gold) return;
    if (!this.gold.parent) itemOf(this.node)?.addDecorator('gold', this.gold);
    this.gold.active = true;
  }

  override onDisable(): void {
    if (this.gold?.isValid) this.gold.active = false;
  }
}

function itemOf(mark: Node): EntityViewComponent | null {
  for (let node = mark.parent; node; node = node.parent) {
    const item = node.getComponent(EntityViewComponent);
    if (item) return item;
  }
  return null;
}
