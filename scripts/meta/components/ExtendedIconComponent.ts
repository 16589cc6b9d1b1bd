// Not used yet.

import { IconComponent } from '@quorvane/playrig';
import { component, type Node, record } from '@quorvane/stage';

@record
export class IconsNodeConfig {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}

/** An icon that can show a node for each key, instead of a picture. */
@component('ExtendedIconComponent')
export class ExtendedIconComponent extends IconComponent {
  _useNodes = false;
  _iconNodes: IconsNodeConfig[] = [];

  override setIcon(key: string, silent = false): void {
    if (!this._useNodes) {
      super.setIcon(key, silent);
      return;
    }
    this._icon = key;
    // Several keys may share a node.
    const shown = new Set(this._iconNodes.filter((icon) => icon.key === key).map((icon) => icon.node));
    shown.delete(null);
    for (const { node } of this._iconNodes) if (node) node.active = shown.has(node);
    if (!this.node) return;
    this.node.active = shown.size > 0;
    if (!silent) this.node.emit(IconComponent.EVENT_CHANGE_ICON, key);
  }
}
