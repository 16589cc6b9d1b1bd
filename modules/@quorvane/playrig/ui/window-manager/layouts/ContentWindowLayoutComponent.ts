import type { PlainRecord } from '@quorvane/corebits';
import { component } from '@quorvane/stage';
import { I18NLabel } from '../../../i18n';
import type { KeyNode } from '../../key-node';
import type { LayoutOptions } from '../WindowOptions';
import { WindowLayoutComponent } from './WindowLayoutComponent';

/**
 * Shows texts on the labels named by its prefab: `{ title: 'shopTitle' }`. Both its options and its content can set
 * them.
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
      const text = content[key];
      if (!node || text === undefined || text === null) continue;
      (node.getComponent(I18NLabel) ?? node.addComponent(I18NLabel)).string = String(text);
    }
  }
}
