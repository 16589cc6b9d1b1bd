import type { PlainRecord } from '@quorvane/corebits';
import { component, getAsset, Label, type Node, Sprite, SpriteFrame } from '@quorvane/stage';
import { I18NLabel } from '../../../i18n';
import type { KeyNode } from '../../key-node';
import type { LayoutOptions } from '../WindowOptions';
import { WindowLayoutComponent } from './WindowLayoutComponent';

/**
 * Shows texts and images in the places named by its prefab: `{ title: 'shop.title', icon: 'resources/..' }`.
 * Both its options and its content can set them.
 */
@component('ContentWindowLayoutComponent', { menu: 'UI-Kit/WindowManager/ContentWindowLayoutComponent' })
export class ContentWindowLayoutComponent extends WindowLayoutComponent {
  _parts: KeyNode[] = [];

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    this.setContent(options);
  }

  override setContent(content: PlainRecord): void {
    for (const { key, node } of this._parts) {
      const value = content[key];
      if (node && value !== undefined && value !== null) fill(node, value);
    }
  }
}

function fill(node: Node, value: unknown): void {
  if (node.getComponent(Label)) {
    (node.getComponent(I18NLabel) ?? node.addComponent(I18NLabel)).string = String(value);
    return;
  }
  const sprite = node.getComponent(Sprite);
  if (sprite)
    sprite.spriteFrame = value instanceof SpriteFrame ? value : getAsset(SpriteFrame, String(value));
}
