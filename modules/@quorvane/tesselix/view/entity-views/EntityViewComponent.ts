import { component, type Node, node } from '@quorvane/stage';
import type { Entity } from '../../engine';
import { ViewComponent } from '../grid/ViewComponent';
import type { NodeHolder } from './NodeHolder';

/** The root of an entity's view. It knows its decorators by name, wherever in the view they stand. */
@component('EntityViewComponent', { menu: 'Tesselix/EntityViewComponent' })
export class EntityViewComponent extends ViewComponent {
  _holders: NodeHolder[] = [];
  entity: Entity | null = null;

  protected _decorators = new Map<string, Node>();

  getDecorator(key: string): Node | null {
    return this._decorators.get(key) ?? null;
  }

  /** One that already stands under the key stays to be seen, but is no longer found. */
  addDecorator(key: string, node: Node): void {
    this._getNodeHolder(key).addChild(node);
    this._decorators.set(key, node);
  }

  /** Takes it out of the view without destroying it. */
  removeDecorator(key: string): void {
    this.getDecorator(key)?.removeFromParent();
    this._decorators.delete(key);
  }

  protected _getNodeHolder(key: string): Node {
    const holder = this._holders.find((one) => one.key === key);
    if (!holder?.place) return holder?.node ?? this.node;
    const place = this.node.child(holder.place.name) ?? node(holder.place);
    if (!place.parent) this.node.addChild(place);
    return place;
  }
}
